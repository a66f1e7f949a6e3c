/*
 * Lists friends page by page with a tick box each and passes the ticked ones to the host. The page
 * reached is kept in ActivityMode, and ShowPages sets it before it reads the friends and the page
 * total.
 */
namespace com.game.module.Welfare;

/// <summary>Lets the player tick the friends whom the host is to invite.</summary>
public sealed partial class FbFriendListView : WindowView<FbFriendListView>
{
    [Child] private Button btn_ok, btn_more;
    [Child("right_invite/grid")] private RowList grid;

    public override string url => "UI/Activity/FbInviteFriendList.assetbundle";
    public override ViewType viewType => ViewType.CityView;

    private static ActivityMode Mode => ActivityMode.Instance;

    protected override void Init()
    {
        btn_ok.onClick = _ => Invite();
        btn_more.onClick = _ => ShowPages(Mode.FbInviteCurPage + 1);
    }

    protected override void HandleAfterOpenView()
    {
        ShowPages(1);
        grid.ScrollToStartIfNew();
    }

    /// <summary>Rows keep their ticks when more are shown.</summary>
    private void ShowPages(int count)
    {
        Mode.FbInviteCurPage = count;
        grid.Show(Mode.GetInviteFriends, static (row, friend) => row.Text("ckbSelect/label", Verbatim(friend.name)));
        btn_more.Object.SetActive(count < Mode.FbInviteTotalPage);
    }

    private void Invite()
    {
        // Row i belongs to friend i, so the friends are cut to the rows on show before any tick is
        // read. With 40 friends and 20 rows, only the first 20 are looked at.
        var chosen = Mode.GetInviteFriends.Take(grid.Count).Where((_, i) => grid[i].Get<Toggle>("ckbSelect").Value).ToList();
        if (chosen.Count == 0)
        {
            MessageManager.Show(Word("FbFriendListView_100"));
            return;
        }
        // The ids go by file, joined as "12,34", because the call below carries an empty argument.
        // The file must therefore be written first.
        Files.Write($"{Files.PersistentFolder}/{ActivityMode.ChosenFile}", string.Join(',', chosen.Select(static friend => friend.userid)));
        Main.MySDKManager.extFunc("fb_invite_friends", "");
    }
}
