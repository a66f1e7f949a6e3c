namespace com.game.module.Zone;

/// <summary>Whom a shake has turned up.</summary>
public sealed partial class ShakePersonView : BaseView<ShakePersonView>
{
    [Child("list/items")] private RowList gridItems;

    private List<PZoneShake> list = [];

    public override string url => "UI/Love/ShakePersonView.assetbundle";
    public override ViewLayer layerType => ViewLayer.HighLayer;
    public override bool isDestroy => true;

    /// <summary>Without people it does not open.</summary>
    public override void OpenView() { }

    public void OpenView(List<PZoneShake> list)
    {
        this.list = list;
        ShakeView.Existing?.CloseView();
        base.OpenView();
    }

    protected override void HandleAfterOpenView() => gridItems.Show(list, static (ShakeItem row, PZoneShake role) => row.SetInfo(role));
}

public sealed class ShakeItem : ListRow
{
    public void SetInfo(PZoneShake info)
    {
        Icon("head", RoleMode.Instance.GetPlayerHeadSpriteName(info.job));
        Icon("vip", UIUtils.GetVipSpriteName(info.vip));
        Text("name", Verbatim(info.name));
        Text("info", $"{RoleRebornMode.GetShowLv(info.lvl)}   {Word("ShakePersonView_100")}{info.fightPoint}");
        Show("btnSayLove", MeVo.instance.IsSingleDog);
        OnClick("btnSayLove", () => FriendControl.Instance.SendFriendAskInfo(info.roleId));
        OnClick("btnZone", () =>
        {
            ViewManager.CloseAllView(force: false);
            LoveView.Instance.OpenView(LoveViewType.PersonalZone, info.roleId);
        });
    }
}
