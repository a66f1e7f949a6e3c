using System.Numerics;

namespace com.game.module.Battle;

// Leaving the fight to the hero, and the light over its head that tells so.
public sealed partial class BattleView
{
    private const string AutoEffect = "30037";
    private static readonly Vector3 OverHead = new(0, 2, 0);

    private SceneObject? _autoSystemEffect;
    private bool _hasLoadAutoSystemEffect;

    /// <summary>Half-automatic fighting begins by itself: on arrival, and whenever the hero is hit in an instance.</summary>
    public bool clickedEntrust
    {
        get => BattleMode.Instance.Wish != FightWish.Off && !Map.IsCrystal && !Map.IsCampWarMap;
        internal set => BattleMode.Instance.Say(FightWish.Off, !value);
    }

    public bool isGuajiOpened() => HalfAuto.IsOpen;

    public void CallEntrust(SceneObject? go) => AppMap.HeroAi?.SetAi(!BattleMode.Instance.IsAutoSystem);

    public void CallHalfEntrust(SceneObject? go)
    {
        if (!HalfAuto.MaySwitch()) return;
        var isWanted = !HalfAuto.IsOn;
        clickedEntrust = isWanted;
        AppMap.HeroAi?.SetHalfAi(isWanted);
    }

    public void CheckContinueEntrust(bool checkMap, float delay)
    {
        if (IsOpened && gameObject != null && clickedEntrust && !Map.IsWildMap && !Map.IsCityMap) WhileOpen.After(delay, static () => HalfAuto.Switch(true));
    }

    /// <summary>Who has switched it off, or has taken over for a moment, is left in peace.</summary>
    public void ContinueGuaJi()
    {
        if (clickedEntrust && !HalfAuto.IsWanted) AppMap.HeroAi?.SetHalfAi(true);
    }

    public void UpdateAutoSystemStatu() => ShowEntrusted(BattleMode.Instance.IsAutoSystem);

    public void UpdateHalfAutoSystemStatu() => ShowEntrusted(HalfAuto.IsOn);

    public void HideHalfAiStatus() => ShowEntrusted(false);

    public void CreateAutoBattleEffectBack(SceneObject? effect)
    {
        _autoSystemEffect = effect;
        effect?.SetActive(BattleMode.Instance.IsAutoSystem || HalfAuto.IsOn);
    }

    private void ShowEntrusted(bool isOn)
    {
        if (_autoSystemEffect.Exists) _autoSystemEffect.SetActive(isOn);
        else if (isOn && !_hasLoadAutoSystemEffect && AppMap.Instance.me?.Controller is { } hero)
        {
            _hasLoadAutoSystemEffect = true;
            EffectMgr.Instance.CreateMainFollowEffect(
                UrlUtils.GetUIEffectUrl(AutoEffect), hero.Object, OverHead, createdCallBack: CreateAutoBattleEffectBack, isAbsUrl: true, rotationForMain: true);
        }
    }
}
