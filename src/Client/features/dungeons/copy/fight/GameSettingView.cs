using System.Collections;

namespace com.game.module.Copy;

public delegate void ChangePhaseSceneCallback();

/// <summary>
/// Covers the screen while one part of an instance takes the place of another. Opened by itself it is the pause panel: time stands still,
/// and the player can go on or leave.
/// </summary>
public sealed partial class GameSettingView : BaseView<GameSettingView>
{
    private const float background_alpha = 111f / 255, Step = 0.18f;
    private const int FadeIn = 1;

    [Child("btn_jx")] private Button _btnJx;
    [Child("btn_tc")] private Button _btnTc;
    [Child("Backgound")] private Sprite _background;
    [Child("frame")] private Sprite _frame;

    [OfPlayer] private static bool IsChangePhaseScene;
    [OfPlayer] private static ChangePhaseSceneCallback? ChangePhaseCallback;
    private static int ChangePhaseSceneMode = FadeIn;
    private static float ResultAlpha = 1;

    public override string url => "UI/GameSetting/GameSettingView.assetbundle";
    public override ViewLayer layerType => ViewLayer.LowLayer;

    /// <summary>Fades the cover in (1) or out (any other mode). It stays: the callback decides what becomes of it.</summary>
    public static void ShowChangePhaseEffect(ChangePhaseSceneCallback? callback, int mode, float resultAlpha)
    {
        IsChangePhaseScene = true;
        ChangePhaseCallback = callback;
        ChangePhaseSceneMode = mode;
        ResultAlpha = resultAlpha;
        Instance.OpenView();
    }

    protected override void Init()
    {
        _btnJx.onClick += _ => GoOn();
        _btnTc.onClick += _ => QuiteCopy();
    }

    protected override void HandleAfterOpenView()
    {
        _btnJx.SetActive(!IsChangePhaseScene);
        _btnTc.SetActive(!IsChangePhaseScene);
        _frame.Object.SetActive(!IsChangePhaseScene);
        _background.StopRoutines();
        if (IsChangePhaseScene)
        {
            _background.Alpha = ChangePhaseSceneMode == FadeIn ? 0 : ResultAlpha;
            _background.StartRoutine(ChangeAlpha());
            return;
        }
        _background.Alpha = background_alpha;
        WhileOpen.StopTime();
        CopyMode.Instance.PauseCopy();
    }

    private IEnumerator ChangeAlpha()
    {
        yield return null;
        var isIn = ChangePhaseSceneMode == FadeIn;
        var alpha = isIn ? 0 : ResultAlpha;
        while (isIn ? alpha <= ResultAlpha : alpha > 0)
        {
            _background.Alpha = alpha += isIn ? Step : -Step;
            yield return null;
        }
        IsChangePhaseScene = false;
        ChangePhaseCallback?.Invoke();
    }

    private void GoOn()
    {
        CloseView();
        CopyMode.Instance.ResumeCopy();
    }

    private void QuiteCopy()
    {
        CloseView();
        CopyMode.Instance.ApplyQuitCopy();
    }
}
