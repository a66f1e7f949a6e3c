namespace com.game.module.Battle;

/// <summary>Half-automatic fighting, as the player switches it.</summary>
internal static class HalfAuto
{
    private const int FromLevel = 4, ItsTutorial = 109;

    public static bool IsOpen => MeVo.instance.Level >= FromLevel;

    public static bool IsOn => BattleMode.Instance.IsHalfAutoSystem;

    /// <summary>Too young a player is told so. Whoever has found the switch needs no tutorial for it.</summary>
    public static bool MaySwitch()
    {
        if (!IsOpen)
        {
            MessageManager.Show($"{Word("BattleView_1000")} {FromLevel}{Word("BattleView_1100")}");
            return false;
        }
        if (!GuideScriptManager.Instance.GetGuideFlag(ItsTutorial)) GuideScriptManager.Instance.SetGuideFlag(ItsTutorial, true);
        if (IsOn) StatisLog.SendNewbieStep(StatisLog.S_10330);
        return true;
    }

    /// <summary>Without the monster that a task had chosen.</summary>
    public static void Switch(bool isOn)
    {
        AppMap.HeroAi?.SetTaskMonster(null);
        AppMap.HeroAi?.SetHalfAi(isOn);
    }
}
