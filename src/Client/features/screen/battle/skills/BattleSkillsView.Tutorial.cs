using System.Collections;
using System.Numerics;

namespace com.game.module.Battle;

// New players meet the buttons one at a time. Buttons are counted as in GetSkillBtnByIndex.
public sealed partial class BattleSkillsView
{
    private const int
        NoTutorial = -1,
        TutorialBegun = 0,
        TutorialOver = 4,
        NoSkillWaits = -1,
        HeldWaves = 3;
    private const int FirstScript = 100;
    private const string Pointing = "30059";
    private const float GlowSeconds = 0.3f, PulseSeconds = 0.5f, Near = 1.3f;

    /// <summary>The script that follows each button, on the first map and on later ones.</summary>
    private static readonly (int FirstMap, int Later)[] NextScripts = [(101, 101), (102, 102), (103, 106), (104, 107), (105, 108)];

    public SceneObject? _currentGuideSkillBtn { get; private set; }

    /// <summary>How many waves the tutorial of the first map has counted.</summary>
    public int monsterWave { get; private set; }

    /// <summary>A skill that is to be shown at the next check.</summary>
    public int toShowSkill { get; set; } = NoSkillWaits;

    public int _guideStage { get => BattleView.Instance._guideStage; set => BattleView.Instance._guideStage = value; }

    private static GuideSkillOpen Opening => GuideSkillOpen.Instance;
    private static bool IsFirstMap => GuideModel.IsFirstGuideMap(Map.MapId);

    [At(EnterScene.SkillButtonsGuide)]
    public void ResetGuide()
    {
        monsterWave = 0;
        toShowSkill = NoSkillWaits;
    }

    public void CancelGuide() => _guideStage = TutorialOver;

    public void SetGuideInfo()
    {
        var begins = IsFirstMap && _guideStage <= 1;
        _guideStage = begins ? TutorialBegun : NoTutorial;
        monsterWave = 0;
        if (begins) WhileOpen.After(0, static () => GuideScriptManager.TriggerGuideForTest(FirstScript));
        else ShowGuideText(false, "");
        ShowSkillBtn(!IsFirstMap);
    }

    /// <summary>Lets a button glow, and then hands it over. Without a skill's number it is the one that belongs to the present wave.</summary>
    public void ShowSkillGuide(int index)
    {
        ShowGuideText(false, "");
        if (index == Skills + 1 || gameObject == null) return;
        var number = index is >= 1 and <= Skills ? index : monsterWave is >= 1 and <= Skills ? monsterWave - 1 : Skills;
        _currentGuideSkillBtn = At(number).Object;
        EffectMgr.Instance.CreateUIEffect(
            Pointing, At(number).Transform.Position, createdCallBack: _ => WhileOpen.After(GlowSeconds, () => ButtonFlyCallBack(number)));
    }

    public void ButtonFlyCallBack(int index)
    {
        Opening.SetSkillOpen(index, true);
        if (_currentGuideSkillBtn?.Get<Button>() is not { } button) return;
        CheckLowSkillOpen(index);
        ShowSkillByGuide(button, true, index);
        GuideView.Existing?.CloseView();
        var (firstMap, later) = NextScripts[Array.FindIndex(skills, skill => skill.Button == button) + 1];
        GuideScriptManager.TriggerGuideForTest(IsFirstMap ? firstMap : later);
    }

    public void CheckLowSkillOpen(int index)
    {
        for (var lower = 0; lower < index && index <= Skills; lower++)
        {
            if (Opening.IsSkillOpen(lower)) continue;
            Opening.SetSkillOpen(lower, true);
            ShowSkillByGuide(GetSkillBtnByIndex(lower), true, lower);
        }
    }

    /// <param name="value">It is to be seen even while it is locked.</param>
    public void ShowSkillByGuide(Button button, bool value, int index)
    {
        var isOpen = Opening.IsSkillOpen(index);
        button.SetActive(isOpen || value);
        setAttackBtnEnable(button, isOpen);
        button.Get<SkillButton>()!.ShowLock(!isOpen);
    }

    public void ShowSkillBtn(bool value)
    {
        for (var index = 0; index <= Skills; index++) ShowSkillByGuide(GetSkillBtnByIndex(index), value, index);
    }

    public void ShowGuideText(bool value, string content)
    {
        if (BattleView.Instance is not { gameObject: not null, guideText: var box }) return;
        box.SetActive(value);
        box.Get<Label>("desc")!.Text = content;
    }

    /// <summary>The player has pressed a button: perhaps the one that was pointed at.</summary>
    public void CheckGuideSkill(SceneObject go)
    {
        if (go != _currentGuideSkillBtn) return;
        _currentGuideSkillBtn = null;
        ShowGuideText(false, "");
    }

    /// <summary>On the first map the early waves wait for their lessons.</summary>
    public bool CanRefreshMonster()
    {
        if (!IsFirstMap) return true;
        if (_guideStage <= TutorialBegun) return false;
        if (monsterWave >= HeldWaves || Opening.guideSkillId != NoSkillWaits) return true;
        ResetUi();
        Opening.guideSkillId = ++monsterWave switch { 1 => 0, 2 => Skills, _ => NoSkillWaits };
        return false;
    }

    public void CheckShowGuide()
    {
        if (_guideStage >= TutorialBegun && MonsterMgr.Instance.LiveMonsterNumber == 0 && MapMode.Instance.waitMonList.Count > 0 && IsFirstMap)
            MapControl.Instance.RefreshMonster();
        if (toShowSkill >= 0) ShowSkillGuide(toShowSkill);
        toShowSkill = NoSkillWaits;
        Opening.CheckShowGuide();
    }

    /// <summary>Whether the tutorial still runs; the first boss ends it.</summary>
    public bool CheckGuide(uint monid, float x, float y)
    {
        if (monid == MapTypeConst.FirstFightMonsterId) CancelGuide();
        return _guideStage < TutorialOver;
    }

    public bool CheckPos(IEnumerable<Vector3> positions) =>
        AppMap.Hero is { } hero && positions.Any(place => Vector3.Distance(place, hero.Transform.Position) <= Near);

    /// <summary>Points at a skill that is ready: one of the first two in the first phase, later one of the others.</summary>
    public void GetCanUseSkillBtn()
    {
        if (AppMap.Hero?.SkillController is not { } casts) return;
        var first = MapMode.CUR_MAP_PHASE == 1 ? 0 : 2;
        var ready = Array.FindIndex(casts._LeftCdTimes, SkillController.Skill1 + first, 2, static left => left <= 0);
        if (ready >= 0) _currentGuideSkillBtn = skills[ready - SkillController.Skill1].Object;
    }

    /// <summary>Shows off the button that is pointed at in the middle of the screen.</summary>
    public void ShowButtonFly(int index)
    {
        Opening.SetSkillOpen(index, true);
        if (_currentGuideSkillBtn is not { } pointed) return;
        ShowSkillByGuide(pointed.Get<Button>()!, true, index);
        pointed.Transform.Position = Vector3.Zero;
        WhileOpen.Run(Swell(pointed, pointed.Transform.LocalScale));
    }

    private static IEnumerator Swell(SceneObject button, Vector3 scale)
    {
        ScaleTween.Begin(button, PulseSeconds, scale * 2);
        yield return Wait.Seconds(2 * PulseSeconds);
        ScaleTween.Begin(button, PulseSeconds, scale);
    }

    public Vector3 GetSkillTargetPos(SceneObject guideObj) => (Array.Find(skills, skill => skill.Object == guideObj) ?? attack).Home;
}
