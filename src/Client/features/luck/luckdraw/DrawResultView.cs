namespace com.game.module.LuckDraw;

/// <summary>A window in which a box trembles for two seconds and then gives up the prizes of a lucky draw.</summary>
public abstract partial class DrawResultView<T> : BaseView<T> where T : DrawResultView<T>, new()
{
    protected const float BoxSeconds = 2;
    protected const string Chime = "3005";

    private const int DearFrom = 22;

    /// <summary>Called once, during the reveal.</summary>
    public Action? closeCallback;

    /// <summary>A magic treasure was shown, and is shared when the player says OK.</summary>
    protected static bool isRewardHaveTrump;

    [Child] protected Button btn_ok, btn_again;
    [Child] protected SceneObject box;

    public override ViewLayer layerType => ViewLayer.TopLayer;
    public override bool IsFullUI => true;
    public override bool isDestroy => true;

    protected static LuckDrawMode Mode => LuckDrawMode.Instance;

    public override void OnReConnect() => CloseView();

    public bool isShowSpecial(uint id) => BaseDataMgr.instance.Find<SysEquipVo>(id) is { goods_price: >= DearFrom };

    protected static bool IsTreasure(PGift gift) => gift.type == 2 || gift.trumpId != 0;

    protected static void CallOnce(ref Action? hook)
    {
        var call = hook;
        hook = null;
        call?.Invoke();
    }

    protected void ShowBox(bool isShown)
    {
        box.SetActive(isShown);
        Sparkle.Play(box, isShown ? EffectId.UI_LuckOpen : null);
    }

    protected void ShareAndClose()
    {
        if (isRewardHaveTrump) DifferentManager.instance.FacebookShare(FacebookShareType.TRUMP);
        isRewardHaveTrump = false;
        CloseView();
    }
}
