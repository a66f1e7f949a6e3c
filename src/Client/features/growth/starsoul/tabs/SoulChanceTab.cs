namespace com.game.module.StarSoul;

/// <summary>Work that costs gold too and may fail. The soul can be locked here, so that it is not fed to a place.</summary>
public abstract partial class SoulChanceTab(SoulWork work) : SoulWorkTab(work)
{
    [Child("infoPanel/bottom/rate")] private Label rate;
    [Child("infoPanel/bottom/money")] private Label money;
    [Child("infoPanel/btn_lock")] private Button btn_lock;
    [Child("infoPanel/btn_lock/lock")] private Sprite padlock;

    /// <summary>In ten-thousandths, without what failures have added.</summary>
    protected abstract long ChanceOf(PGoods soul);

    /// <param name="hasChanged">The server has just answered.</param>
    protected abstract string LockKey(bool isLocked, bool hasChanged);

    /// <summary>It is refined as far as it goes.</summary>
    protected static bool isfull(PGoods soul) => RefineRow(soul) is not { gold: not 0 };

    protected static SysStarSoulRefineVo? RefineRow(PGoods soul) => Mode.getRefineVo(soul.Stars, soul.Soul.smeltLvl);

    protected override void Init()
    {
        base.Init();
        btn_lock.onClick = _ => Control.requestLock(goods!.id, !goods.Soul.isLocked);
    }

    protected override void ShowInfo(PGoods soul)
    {
        base.ShowInfo(soul);
        money.Text = $"{CostOf(soul)?.Gold}";
        var added = soul.Soul.proAdd == 0 ? "" : $"[09C600]+{GearAttributes.ExactPercent(soul.Soul.proAdd)}[-]";
        rate.Text = $"[ba926e]{Word("SoulStarRefine_200", ChanceOf(soul) / 100)}[-]{added}";
        ShowLock(soul, hasChanged: false);
    }

    protected override void OnOutcome(PGoods shown, int code, object? data)
    {
        base.OnOutcome(shown, code, data);
        if (code == SoulStarMode.UPDATE_SOUL_STAR_LOCK && data is PGoods soul && soul.id == shown.id) ShowLock(goods = soul, hasChanged: true);
    }

    private void ShowLock(PGoods soul, bool hasChanged)
    {
        btn_lock.SetActive(!Mode.IsEquiped(soul));
        (padlock.SpriteName, padlock.Width, padlock.Height) = soul.Soul.isLocked ? ("frame_menu_Lock", 20, 22) : ("frame_menu_Lock1", 26, 24);
        btn_lock.FindInChild<Label>("label")!.Text = Word(LockKey(soul.Soul.isLocked, hasChanged));
    }
}
