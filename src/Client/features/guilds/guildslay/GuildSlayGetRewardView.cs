/*
 * Shows one reward with the harm and the mark that belong to it, until a click on the mask closes
 * it. Both OpenView overloads first store what is to be shown in the fields, then call the plain
 * OpenView, and HandleAfterOpenView draws from those fields. The callback, if one was given, runs
 * just before the window closes.
 */
namespace com.game.module.GuildSlay;

/// <summary>After a round: its harm, its mark and its pay.</summary>
public sealed partial class GuildSlayGetRewardView : BaseView<GuildSlayGetRewardView>
{
    private const string Burst = "30017", Chime = "3006";
    private static readonly string[] lvst = ["S", "A", "B", "C", "D"];

    [Child] private UIWidgetContainer mask;
    [Child] private ItemContainer item;
    [Child("name")] private Label labName;
    [Child("damage/value")] private Label labDamage;
    [Child] private Sprite rating;

    private uint goodsId, num, damage, star;
    private Action? closeCallBack;

    public override string url => "UI/GuildSlay/GuildSlayGetRewardView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override ShowTweenType isShowTween => ShowTweenType.SCALE;
    public override bool isDestroy => true;

    public void OpenView(GuildSlayBattleResultMsg_98_8 msg)
    {
        // A result without any reward opens no window; of several, only the first is shown.
        if (msg.reward is not [var pay, ..]) return;
        goodsId = pay.key;
        num = pay.val;
        damage = msg.damage;
        star = msg.star;
        OpenView();
    }

    /// <summary>
    /// Leaves damage and star untouched. At their initial 0 the harm reads "0" and no mark appears.
    /// </summary>
    public void OpenView(uint goodsId, uint num, Action? closeCallBack)
    {
        this.goodsId = goodsId;
        this.num = num;
        this.closeCallBack = closeCallBack;
        OpenView();
    }

    protected override void Init() => mask.onClick = _ => CloseView();

    protected override void HandleAfterOpenView()
    {
        mask.Object.SetLayer(Layers.Viewport);
        TipEffect.Load(Burst, gameObject!, WhileOpen.Ticket(), static burst =>
        {
            burst.Transform.LocalPosition = new(-12.5f, 115.7f, 0);
            burst.SetLayer(Layers.TopUI);
        });
        item.Show(goodsId, num);
        labName.ShowName(goodsId);
        labDamage.Text = $"{damage}";
        // Star 1 is "S" and star 5 is "D". Star 0 looks up index -1, which ElementAtOrDefault
        // answers with null, as it does past the end, so the sprite gets an empty name.
        rating.SpriteName = lvst.ElementAtOrDefault((int)star - 1) ?? "";
        SoundMgr.Instance.PlayUIAudio(Chime);
        gameObject!.SetActive(false); // all that begins with it begins anew
        gameObject.SetActive(true);
    }

    protected override void HandleBeforeCloseView() => closeCallBack?.Invoke();
}
