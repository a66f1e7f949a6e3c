namespace com.game.module.main;

[Unbuilt]
public sealed partial class MainTopRightView : BaseView<MainTopRightView>
{
    public static bool Shows(BarButton button) => false;

    public void resetWelfare() { }
    public void SetMapName(SysMapVo map) { }
    public void HideIcons(bool isHide, bool setGongnengView) { }
    public void SetActive(bool active) { }
    public void UpdateShowState() { }
    public void SetShowExit(bool show) { }

    public void SetButtonPosition() { }

    public void UpdateButtonByOpenState() { }
}
