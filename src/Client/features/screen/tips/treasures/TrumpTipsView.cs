/*
 * Shows a tip for one treasure: its name, fight value, skills and, when it comes with a formation,
 * a row of icons for the members. Each public opener turns its argument into a TrumpVo and a list
 * of members and passes both to Open, which stores them before it calls OpenAt.
 * HandleAfterOpenView then reads those two fields to fill the labels, so they have to be set
 * before the view opens. ShowGroup makes the icons, and DropIcons destroys them on closing and
 * before each rebuild.
 */
namespace com.game.module.Tips;

/// <summary>A magic treasure with its skills, and those that stand in its formation.</summary>
public sealed partial class TrumpTipsView : TipView<TrumpTipsView>
{
    /// <summary>
    /// Distances taken off the background's Y to find where the frame ends: 384 without members,
    /// 435 with them, which leaves 51 more for the row of icons.
    /// </summary>
    private const int Alone = 384, WithGroup = 435;
    private const float HoldTime = 0.5f;

    [Child] private Sprite bg;
    [Child] private UIWidgetContainer mask;
    [Child("window/btn_close")] private Button btn_close;
    [Child("window/title")] private Label title;
    [Child("window/top/name")] private Label name;
    [Child("window/top/fight")] private Label fight;
    [Child("window/top/head")] private SceneObject head;
    [Child("window/skillTitle")] private Label skillTitle;
    [Child("window/skills")] private Label skills;
    [Child("window/group")] private Grid group;
    [Child("window/group/item")] private SceneObject icon;

    /// <summary>
    /// The copies made by ShowGroup. This view owns them and must destroy them itself; the template
    /// icon is not among them.
    /// </summary>
    private readonly List<SceneObject> trumpItemList = [];
    private TrumpVo trumpVo;
    private List<TrumpVo> trumpVOList = [];

    public override string url => "UI/Tips/TrumpTips/TrumpTipsView.assetbundle";
    protected override Sprite Frame => bg;
    protected override float GetPanelHeight() => bg.Height + 20;

    public void openViewByTrumpId(uint trumpId, PopupRule rule, float clickX, float clickY) => Open(TrumpLogic.CreateTrumpVo(trumpId, 1, 0, 0), [], rule, clickX, clickY);

    public void openViewByTrumpVo(TrumpVo trump, PopupRule rule, float clickX, float clickY) => Open(trump, [], rule, clickX, clickY);

    public void openViewByTrumpVo(PTrump trump, PopupRule rule, float clickX, float clickY) => Open(TrumpLogic.CreateTrumpVo(trump), [], rule, clickX, clickY);

    public void openViewByTrumpVo(PTrumpSetSnapshot other, PopupRule rule, float clickX, float clickY) =>
        Open(TrumpLogic.LikenessOf(other.petSnapshot), [], rule, clickX, clickY);

    public void openViewByTrumpVo(LingBaoGroupItemVO formation, PopupRule rule, float clickX, float clickY)
    {
        // Find gives null for an id that the mode does not know. OfType drops such members from
        // the row, while a null for the main treasure makes Open return without opening.
        Open(Find(formation.lingbaoID), [.. formation.trumpIDList.Select(Find).OfType<TrumpVo>()], rule, clickX, clickY);

        TrumpVo? Find(uint id) => TrumpChoiceMode.Instance.getTrumpVoById(id, formation.groupType);
    }

    protected override void Init() => CloseOn(btn_close, mask);

    protected override void HandleAfterOpenView()
    {
        btn_close.SetActive(Stays);
        title.Text = Word("TrumpTipsView_300");
        name.Text = TrumpLogic.GetPetName(trumpVo.trumpId);
        // The sum starts from the treasure's own value, so 100 with members of 20 and 30 shows
        // 150, and without members it shows 100.
        fight.Text = $"{trumpVOList.Aggregate(trumpVo.fight, static (sum, member) => sum + member.fight)}";
        skillTitle.Text = Word("TrumpTipsView_100");
        skills.Text = string.Concat(trumpVo.normalSkillList.Select(static skill => $"[FFD98A]{skill.skillInfo?.name}：[-]\n{skill.skillInfo?.desc}\n"));
        ItemManager.Instance.InitItemToObj(head, trumpVo.trumpId, (byte)ItemType.Trump);
        head.Get<Sprite>("pzk")!.SpriteName = "frame_item_O";
        ShowGroup();
        EndFrameAt(bg.Transform.Y - (trumpVOList.Count == 0 ? Alone : WithGroup));
    }

    protected override void HandleBeforeCloseView() => DropIcons();

    private void Open(TrumpVo? trump, List<TrumpVo> members, PopupRule rule, float x, float y)
    {
        // Without a treasure nothing is stored, so a tip that is already open keeps its content.
        if (trump == null) return;
        trumpVo = trump;
        trumpVOList = members;
        OpenAt(rule, x, y);
    }

    private void ShowGroup()
    {
        // The view may be filled again without having closed, and the former icons would then
        // stand beside the new ones.
        DropIcons();
        foreach (var member in trumpVOList)
        {
            var copy = SceneObject.Copy(icon, group.Object);
            copy.SetActive(true);
            var container = copy.GetOrAdd<TrumpContainer>();
            container.initContainer(HoldTime);
            container.setTrumpVO(member, true);
            trumpItemList.Add(copy);
        }
        // The grid is laid out once, after the last copy has been added.
        group.Reposition();
    }

    private void DropIcons()
    {
        foreach (var made in trumpItemList) made.Destroy();
        trumpItemList.Clear();
    }
}
