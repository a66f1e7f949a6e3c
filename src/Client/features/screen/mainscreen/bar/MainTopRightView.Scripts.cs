namespace com.game.module.main;

// What guides and scripts ask of the bar.
public sealed partial class MainTopRightView
{
    private Action? guideDelegate;
    private SceneObject? guideObj;

    /// <summary>A guide points at something, and goes on by itself if the next click is on anything else.</summary>
    public void SetGuildeGlobaHandler(Action? handler, SceneObject? go)
    {
        guideDelegate = handler;
        guideObj = go;
        UIEvents.Clicks.Next = GuideGlobalHandler;
    }

    public void GuideGlobalHandler(SceneObject? target)
    {
        var goOn = target == null || target != guideObj ? guideDelegate : null;
        guideDelegate = null;
        guideObj = null;
        goOn?.Invoke();
    }

    public void MoveTo(BaseDisplay? display)
    {
        if (display?.GoBase is not { IsDestroyed: false }) return;
        AutoShieldView.Instance.OpenView();
        AutoRoad.moveTo(display);
    }

    [Guide(UIGuideConst.UI_GUIDE_DIALY_ACTIVITY)]
    private static void LeadToActivities() => Instance.ActivityOnClick(null);

    public void ActivityOnClick(SceneObject? go)
    {
        if (MakeRoomFor(UIGuideConst.UI_GUIDE_DIALY_ACTIVITY)) MainActivityListView.Instance.openActivityView();
    }

    public void FuliduoOnClick(SceneObject? go)
    {
        if (MakeRoomFor(UIGuideConst.UI_GUIDE_WELFARE_MORE)) MainActivityListView.Instance.openBenefitView();
    }

    public void ArenaOnClick(SceneObject? go)
    {
        ViewManager.CloseAllView(false);
        UIGuideConst.openByUIGuideID2(UIGuideConst.UI_GUIDE_ARENA);
    }

    public void StoreOnClick(SceneObject? go)
    {
        ViewManager.CloseAllView(false);
        StoreShopView.Instance.OpenView(StoreShopConst.StoreType.SHOPTYPE_GERNAL);
    }

    public void LoveCopyOnClick(SceneObject? go) => MarryLifeView.Instance.OpenDetailView(NAVIGATION_TYPE.NAV_Copy);

    public void CopyOnClick(SceneObject? go) => Buttons[BarButton.btn_fuben].Click();

    public void TouZiOnClick(SceneObject? go) => Buttons[BarButton.btn_czhd].Click();

    public void QQInviteOnClick(SceneObject? go) => Buttons[BarButton.btn_qqInvite].Click();

    public void QQInviteOnPress(SceneObject? go, bool isDown)
    {
        if (isDown) QQInviteOnClick(go);
    }

    public void HintBuyLevelCard() => LevelCardButton.HintBuyLevelCard();

    public void OnceOpen()
    {
        MonthCardButton.Introduce();
        FirstChargePrompts.Prompt();
    }

    public void ShowFirstPayEffect() => Buttons[BarButton.btn_shouchong].Tick();

    public void ShowFirstActEffect(Button? button, bool isShowEffect) => button?.Object.GetOrAdd<ButtonEffect>().Set(isShowEffect, ButtonEffect.Glow);

    // Places for scripts to hang their own behaviour on.
    public void AddLingshiBtnClick(SceneObject? go) { }
    public void CheckShowTrumpWakeup() { }
    public void FlyTrumpWakeup() { }
    public void FlyTrumpWakeupCallBack() { }
    public void resetDi() { }
    public void updateLoginGift() { }
    public void EndPlay() { }

    private static bool MakeRoomFor(int feature)
    {
        if (!OpenLevelLimitManager.CheckOpenState(feature, true)) return false;
        ViewManager.CloseAllView(false);
        return true;
    }
}
