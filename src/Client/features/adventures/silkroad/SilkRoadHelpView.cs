namespace com.game.module.SilkRoad;

/// <summary>Asks one friend for help with one box.</summary>
public sealed partial class SilkRoadHelpView : WindowView<SilkRoadHelpView>
{
    [Child("friends/grid")] private RowList gridFriends;
    [Child] private RowList items;
    [Child] private Button btnHelp;

    private PSilkRoads? vo;
    private ulong friendSelect;
    private byte? posSelect;

    public override string url => "UI/SilkRoad/SilkRoadHelpView.assetbundle";

    public override void OpenView() { }

    public void Open(PSilkRoads vo)
    {
        this.vo = vo;
        base.OpenView();
    }

    protected override void Init() => btnHelp.onClick = _ => Ask();

    protected override void Fill()
    {
        var open = vo!.boxes.Where(static box => !SilkRoadMode.IsFull(box) && !SilkRoadMode.WasAskedFor(box));
        items.Show(open.Take(SilkRoadMode.HelpForTheLast), (row, box) =>
        {
            GoodsConst.GetNameColor(box.goodsId, out var name, out string color);
            row.Get<ItemContainer>("icon").Show(box.goodsId, box.num);
            row.Text("name", ColorUtils.GetColorText(color, name));
            row.Text("reward", $"{GoodsNames.Plain(box.reward.id)}×{box.reward.count}");
            row.OnClick(() =>
            {
                items.Selected = row.Index;
                posSelect = box.pos;
            });
        });
        gridFriends.Show(FriendMode.Instance.friendsList.Where(static friend => friend.isOnline != 0), (Friend row, PRelationInfo friend) =>
        {
            row.setInfo(friend);
            row.OnClick(() =>
            {
                gridFriends.Selected = row.Index;
                friendSelect = friend.roleId;
            });
        });
        if (gridFriends.Selected < 0) friendSelect = 0; // who was chosen has left
        posSelect = open.ElementAtOrDefault(items.Selected)?.pos; // the boxes are others than at the last call
    }

    private void Ask()
    {
        if (friendSelect == 0 || posSelect is not { } pos)
        {
            MessageManager.Show(Word("SilkRoadHelpView_100"));
            return;
        }
        SilkRoadControl.Instance.ForHelp(friendSelect, pos);
        CloseView();
    }

    public sealed class Friend : ListRow
    {
        public void setInfo(PRelationInfo vo)
        {
            Text("name", Verbatim(vo.name));
            Icon("icon", RoleMode.Instance.GetPlayerHeadSpriteName(vo.job));
        }
    }
}
