using com.game.module.Copy;
using com.game.module.Goods;
using com.game.module.Role;
using com.world.bases;

namespace com.game.module.Revive;

/// <summary>
/// The hero lies on the ground. Get up here, for a price that rises, or where it is safe; and while we are at it, some ways to grow stronger.
/// </summary>
public sealed partial class ReviveView : WindowView<ReviveView>, IEndsWithMap
{
    [Child("btn_queding")] private Button btnRevive;
    [Child("btn_queding2")] private Button btnReviveFree;
    [Child("btn_safe")] private Button btnSafeRevive;
    [Child("btn_queding/cost")] private Sprite costIcon;
    [Child("btn_queding/cost/lab_num")] private Label lab_cost;
    [Child] private Grid grid;
    [Child] private SceneObject title;

    private uint reviveCost;
    private int itemCount;
    private double? f_sysAutoReviveTime, reviveTime;
    private double lastStep;

    public override string url => "UI/WildBoss/ReviveView.assetbundle";
    public override bool IsCloseCantrol => false;

    /// <param name="reviveNum">How often the player has got up on this map already.</param>
    public void OpenView(int reviveNum)
    {
        var map = MapParser.Instance.MapVo;
        reviveCost = ReviveParts.PriceAt(reviveNum);
        f_sysAutoReviveTime = Clock.Time;
        lastStep = Clock.RealTime;
        reviveTime = map is { revive: not 0 } ? lastStep + map.revive : null;
        OpenView();
    }

    protected override void Init()
    {
        btnRevive.onClick = btnReviveFree.onClick = btnSafeRevive.onClick = OnReviveNowClick;
        btnReviveFree.onSubmit = btnSafeRevive.onSubmit = go =>
        {
            if (Questions.Current == null && !ViewManager.IsCovered(this)) OnReviveNowClick(go);
        };
        ReviveParts.OfferGrowth(grid, OnPrompt);
    }

    protected override void HandleAfterOpenView()
    {
        btnRevive.SetActive(reviveCost != 0);
        btnReviveFree.SetActive(reviveCost == 0);
        title.SetActive(!MapParser.Instance.IsWildMap);
        if (!Input.IsTyping) UIEvents.Selected = (reviveCost == 0 ? btnReviveFree : btnSafeRevive).Object; // for Enter, which pays nothing
        ShowTimeLeft();
        WhileOpen.Every(1, ShowTimeLeft);
    }

    private void ShowTimeLeft() => btnSafeRevive.label!.Text =
        reviveTime - Clock.RealTime is { } left and > 0 ? Word("ReviveView.SafeIn", (int)Math.Ceiling(left)) : Word("ReviveView.Safe");

    protected override void Fill()
    {
        itemCount = ReviveParts.ShowPrice(costIcon, lab_cost, reviveCost);
        ReviveParts.ShowGrowth(grid);
    }

    /// <summary>Nobody is carried off while he reads what he has opened from here.</summary>
    public override void Update()
    {
        if (ViewManager.IsCovered(this)) reviveTime += Clock.RealTime - lastStep;
        lastStep = Clock.RealTime;
        if (SystemSettingMode.Instance.sysAutoRevive && f_sysAutoReviveTime != null)
        {
            if (ReviveParts.IsDue(ref f_sysAutoReviveTime, itemCount, reviveCost)) Pay();
        }
        else if (Clock.RealTime >= reviveTime)
        {
            reviveTime = null;
            SafeRevive();
        }
    }

    public void OnReviveNowClick(SceneObject go)
    {
        if (go == btnSafeRevive.Object) SafeRevive();
        else if (reviveCost == 0 || itemCount > 0) Pay();
        else ReviveParts.AskToPay(WhileOpen, reviveCost, OnRevive);
    }

    public void OnPrompt(SceneObject go) => UIGuideConst.openByUIGuideID(ReviveParts.GuideOf(go));

    /// <summary>Without a scroll.</summary>
    public void OnRevive() => RoleMode.Instance.ReLife(1);

    /// <summary>With a scroll if there is one and it is needed.</summary>
    private void Pay() => RoleMode.Instance.ReLife((byte)(reviveCost != 0 && itemCount > 0 ? 2 : 1));

    public static void SafeRevive()
    {
        AppMap.HeroAi?.EndBossFight(); // whoever pays to get up on the spot goes on
        AppMap.Hero?.EndCallback = null; // he has not come to the end of his way
        if (MapParser.Instance is { IsWildBoss: true } or { IsCrystal: true } or { IsCrossBoss: true }) RoleMode.Instance.ReLife(4);
        else CopyMode.Instance.ApplyQuitCopy();
    }
}
