namespace com.game.module.marry;

/// <summary>The friends whom the player could ask: those who are here first, and of them the closest.</summary>
public sealed partial class MarryNameListView : WindowView<MarryNameListView>
{
    [Child("btn")] private Button btn_add;
    [Child] private Button btn_marry;
    [Child("list/grid")] private RowList grid;

    private Action<string, ulong>? chosen;

    public override string url => "UI/Marry/MarryNameList.assetbundle";

    /// <param name="chosen">Gets the friend's name and id.</param>
    public void OpenFor(Action<string, ulong> chosen)
    {
        this.chosen = chosen;
        OpenView();
    }

    public void AddOnClick(SceneObject? go)
    {
        FriendView.Instance.OpenView();
        FriendView.Instance.OpenAdd();
        CloseView();
    }

    protected override void Init()
    {
        btn_add.onClick = AddOnClick;
        btn_marry.onClick = _ =>
        {
            CloseView();
            MarryLifeView.Instance.OpenView();
        };
    }

    protected override void Fill() => grid.Show(
        from friend in FriendMode.Instance.friendsList where friend.lvl >= MarryMode.LevelToMarry
        orderby friend.isOnline == 0, friend.intimate descending select friend, ShowFriend);

    private void ShowFriend(ListRow row, PRelationInfo friend)
    {
        var isHere = friend.isOnline != 0;
        row.Text("Label", $"{Verbatim(friend.name)} ({friend.intimate}{Word("MarryNameListView_100")}");
        row.Text("lab_type", isHere ? ColorConst.GreenText(Word("MarryNameListView_700")) : ColorConst.Red2Text(Word("MarryNameListView_600")));
        row.Get<Sprite>("bg").Grey = !isHere;
        row.Get<HeadSpriteIcon>("head").SetInfo(friend.roleId, friend.job, friend.customIcon);
        row.OnClick(isHere ? Choose : null);

        void Choose()
        {
            chosen?.Invoke(friend.name, friend.roleId);
            CloseView();
        }
    }
}
