using com.game.module.Copy;
using com.game.module.Goods;
using com.game.module.Role;
using com.world.bases;

namespace com.game.module.Revive;

/// <summary>
/// The hero lies on the ground. Get up here, for a price that rises, or where it is safe; and while we are at it, some ways to grow stronger.
/// </summary>
public sealed partial class ReviveView : BaseView<ReviveView>
{
    /// <summary>Guide ids: strengthening, skills, treasures, mounts.</summary>
    private const int Strengthen = 124, Skills = 162, Treasures = 4, Mounts = 125;

    [Child("btn_queding")] private Button btnRevive;
    [Child("btn_queding2")] private Button btnReviveFree;
    [Child("btn_safe")] private Button btnSafeRevive;
    [Child("btn_queding/cost")] private Sprite costIcon;
    [Child("btn_queding/cost/lab_num")] private Label lab_cost;
    [Child] private Grid grid;
    [Child("grid/btn_lianbaolu")] private Button btnStrength;
    [Child("grid/btn_jineng")] private Button btnSkill;
    [Child("grid/btn_fabao")] private Button btnTrump;
    [Child("grid/btn_mount")] private Button btnMount;
    [Child] private SceneObject title;

    private uint reviveCost;
    private int itemCount;
    private double? f_sysAutoReviveTime, reviveTime;

    public override string url => "UI/WildBoss/ReviveView.assetbundle";
    public override ViewLayer layerType => ViewLayer.MiddleLayer;
    public override bool isDestroy => true;
    public override bool IsCloseCantrol => false;

    /// <param name="reviveNum">How often the player has got up on this map already.</param>
    public void OpenView(int reviveNum)
    {
        var map = MapParser.Instance.MapVo;
        reviveCost = map?.revive_cost is { Length: > 0 } costs ? costs[Math.Min(reviveNum, costs.Length - 1)] : 0;
        f_sysAutoReviveTime = Clock.Time;
        reviveTime = map is { revive: not 0 } ? Clock.RealTime + map.revive : null;
        OpenView();
    }

    protected override void Init()
    {
        btnRevive.onClick = btnReviveFree.onClick = _ => ReviveNow();
        btnSafeRevive.onClick = _ => SafeRevive();
        LeadTo(btnStrength, Strengthen);
        LeadTo(btnSkill, Skills);
        LeadTo(btnTrump, Treasures);
        LeadTo(btnMount, Mounts);
        grid.Reposition();
    }

    protected override void HandleAfterOpenView()
    {
        btnRevive.SetActive(reviveCost != 0);
        btnReviveFree.SetActive(reviveCost == 0);
        title.SetActive(!MapParser.Instance.IsWildMap);
        itemCount = GoodsMode.Instance.GetPGoodsByGoodsId(GoodsConst.FUHUO_GOODS_ID)?.count ?? 0;
        costIcon.Atlas = AtlasManager.Instance.GetAtlas(AtlasUrl.CommonIcon);
        costIcon.SpriteName = GoodsConst.GetIcon(itemCount > 0 ? GoodsConst.FUHUO_GOODS_ID : GoodsConst.DIAM_GOODS_ID);
        lab_cost.Text = itemCount > 0 ? "1" : $"{reviveCost}";
    }

    public override void Update()
    {
        if (SystemSettingMode.Instance.sysAutoRevive && f_sysAutoReviveTime is { } opened) ReviveByItself(opened);
        else if (Clock.RealTime >= reviveTime)
        {
            reviveTime = null;
            SafeRevive();
        }
    }

    private void ReviveByItself(double opened)
    {
        var canPay = itemCount > 0 || MeVo.instance.GetMoneyByType(StoreShopConst.MoneyType.Diam_Bind_First) >= reviveCost;
        if (canPay && Clock.Time - opened <= SystemSettingMode.Auto_REVIVE_TIME) return;
        f_sysAutoReviveTime = null;
        if (canPay) Pay();
    }

    private void ReviveNow()
    {
        if (reviveCost == 0 || itemCount > 0) Pay();
        else ConfirmMgr.Instance.ShowOkCancelAlert2(LanguageManager.GetWord("ReviveView_400").Replace("{0}", $"{reviveCost}"), ConfirmCommands.Revive_item, Pay);
    }

    /// <summary>With a scroll if there is one and it is needed.</summary>
    private void Pay() => RoleMode.Instance.ReLife((byte)(reviveCost != 0 && itemCount > 0 ? 2 : 1));

    private static void SafeRevive()
    {
        if (MapParser.Instance is { IsWildBoss: true } or { IsCrystal: true } or { IsCrossBoss: true }) RoleMode.Instance.ReLife(4);
        else CopyMode.Instance.ApplyQuitCopy(false, 0, 0, 0);
    }

    private static void LeadTo(Button button, int guide)
    {
        button.SetActive(OpenLevelLimitManager.CheckOpenState(guide, false));
        button.onClick = _ => UIGuideConst.openByUIGuideID(guide);
    }
}
