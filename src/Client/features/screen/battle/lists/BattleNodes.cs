using System.Reflection;

namespace com.game.module.Battle;

/// <summary>The panels that features hang into the screen of a fight, in the order in which they are asked whether the map is theirs.</summary>
public enum BattleNode
{
    [BattlePlace("fuben/touxiang/guard")] Guard,
    [BattlePlace(BattleNodes.Rival)] Arena,
    [BattlePlace(BattleNodes.Rival)] Duel,
    [BattlePlace(BattleNodes.Rival)] Adventure,
    [BattlePlace(BattleNodes.Rival)] KingWar,
    [BattlePlace("KingWarView")] KingWarFinals,
    [BattlePlace("WorldBossTips")] WorldBoss,
    [BattlePlace("TeamCopyTips")] TeamCopy,
    [BattlePlace("GuildBossTips")] GuildBoss,
    [BattlePlace("FiveRefineTips")] FiveRefine,
    [BattlePlace("dujieTips")] Tribulation,
    [BattlePlace("GuildPromotion")] GuildPromotion,
    [BattlePlace("LuanDouInfoView")] Melee,
    [BattlePlace("ZiFu")] RefinePlace,
    [BattlePlace("GuWu")] Encourage,
    [BattlePlace("WildBoss")] WildBoss,
    [BattlePlace("CallLover")] CallLover,
    [BattlePlace("redTowen")] RedTower,
    [BattlePlace("mpak")] AutoKill,
    [BattlePlace("ctd")] TeamDuel,
    [BattlePlace("StarWar")] StarWar,
    [BattlePlace("teamTask")] TeamTask,
    [BattlePlace("campTask")] CampTask,
    [BattlePlace("LevelingPlace")] LevelingPlace,
    [BattlePlace("LoveFight")] LoveFight,
    [BattlePlace("ClimbTower")] Tower,
    [BattlePlace("crystal")] Crystal,
    [BattlePlace("materialsCopy")] MaterialsCopy,
    [BattlePlace("strengthCopy")] StrengthCopy,
    [BattlePlace("goldCopy")] GoldCopy,
    [BattlePlace("MainCopy")] MainCopy,
    [BattlePlace("expCopy")] ExpCopy,
    [BattlePlace("LimitTimeChallenge")] TimedChallenge,
    [BattlePlace("GuildRiftTips")] GuildRift,
    [BattlePlace(BattleNodes.Rival)] JobDuel,
    [BattlePlace("Twelve")] HolyWar,
    [BattlePlace("Siege")] Siege,
}

[AttributeUsage(AttributeTargets.Field)]
public sealed class BattlePlaceAttribute(string path) : Attribute
{
    public string Path => path;
}

/// <summary>On a <see cref="BattleViewNode"/>: it is this panel of the fight's screen.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class InBattleAttribute(BattleNode node) : DeclarationAttribute
{
    public BattleNode Node => node;
}

/// <summary>Knows which panel has taken which row.</summary>
public static class BattleNodes
{
    /// <summary>The opponent's corner, which all duels share.</summary>
    public const string Rival = "PVP/dzfc&fyb_touxiang";

    private static readonly SortedDictionary<BattleNode, Func<BattleViewNode>> Panels = new(Declared.With<InBattleAttribute>()
        .ToDictionary(static found => found.Mark.Node, static found => Declared.InstanceOf((Type)found.Member).CreateDelegate<Func<BattleViewNode>>()));

    public static IEnumerable<BattleNode> Taken => Panels.Keys;

    public static BattleViewNode? PanelOf(BattleNode node) => Panels.GetValueOrDefault(node)?.Invoke();

    public static string PathOf(BattleNode node) => typeof(BattleNode).GetField($"{node}")!.GetCustomAttribute<BattlePlaceAttribute>()!.Path;
}
