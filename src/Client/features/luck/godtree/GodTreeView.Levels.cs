/*
 * Lists the levels that carry a reward and shows the goods of one of them in a box on the left.
 * UpdateRight also moves the selection and the scroll position, while ShowLevels just redraws the
 * rows and leaves the player's place alone.
 */
namespace com.game.module.GodTree;

// The rewards of the levels. A click on one shows what it holds, and claims it if it is due.
public sealed partial class GodTreeView
{
    [Child("right/ScrollView")] private SceneObject scrollView;
    [Child("right/ScrollView/Grid")] private RowList rightList;
    [Child("right/scrollmove")] private UIArrowScrollMove ScrollArrow;
    [Child("left/nextbg")] private SceneObject nextbg;
    [Child("left/nextAward")] private RewardStrip nextAward;
    [Child("left/nextnamelvl")] private Label nextnamelvl;

    private static List<PGodtreeLvl> Rewarded => Mode.pGodTreeDatalist.FindAll(static level => level.lvlReward is not []);

    private void UpdateRight()
    {
        ShowLevels();
        updateNextAwardItem(Level + 1);
        if (rightList.Count == 0) return;
        // Level is used as a row number here. If level 0 has no reward and all later ones do,
        // level 3 selects row 3, which is level 4, the one in the box.
        rightList.Selected = Math.Min(Level, rightList.Count - 1);
        // A claimable row is scrolled to first. Without one it is the row before the selection,
        // clamped so that level 0 gives row 0 and not -1.
        rightList.ScrollTo(Rewarded.FindIndex(Mode.CanClaim) is >= 0 and var due ? due : Math.Clamp(Level - 1, 0, rightList.Count - 1));
        ScrollArrow.UpdateArrow();
    }

    private void ShowLevels() => rightList.Show(Rewarded, (row, level) =>
    {
        row.Text("grade", Word("GodTreeView_400", level.lvl));
        row.Show("close", !Mode.IsClaimed(level));
        row.Show("open", Mode.IsClaimed(level));
        row.Show("hhhd", Mode.CanClaim(level));
        row.OnClick(() => Choose(row.Index, level));
    });

    private void Choose(int row, PGodtreeLvl level)
    {
        // pGodTreeData cannot be null here, as the levels come from its list.
        if (Mode.CanClaim(level)) GodTreeControl.Instance.requestPGodtreeLvlReWard(Mode.pGodTreeData!.id, level.lvl);
        updateNextAwardItem(level.lvl);
        rightList.Selected = row;
    }

    private void updateNextAwardItem(int lvl)
    {
        // Past the top level nothing is found, and the whole box is hidden.
        var level = Mode.pGodTreeDatalist.Find(level => level.lvl == lvl);
        foreach (var part in (SceneObject[])[nextbg, nextAward.Object, nextnamelvl.Object]) part.SetActive(level != null);
        if (level == null) return;
        nextnamelvl.Text = Word("GodTreeView_100", lvl);
        nextAward.Show(level.lvlReward);
    }
}
