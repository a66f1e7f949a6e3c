using System.Reflection;

namespace com.game.module.main;

/// <summary>The panels that live in the main screen's template, in the order in which they get their nodes.</summary>
public enum MainPart
{
    [MainNode("topright/container/minMap/map")] SmallMap,
    [MainNode("right/nodes/grid/btn_gongNeng")] Drawer,
    [MainNode("sound")] Recording,
    [MainNode("right")] Right,
    [MainNode("bottomright")] BottomRight,
    [MainNode("bottom")] Bottom,
    [MainNode("bottomleft")] BottomLeft,
    [MainNode("seqKill")] Streak,
    [MainNode("exp")] Experience,
    [MainNode("SiegeView", StartsClosed = true)] Siege,
    [MainNode("topleft")] Head,
    [MainNode("topright")] Bar,
    [MainNode("top_GongNenges", StartsClosed = true)] Menu,
    [MainNode("left")] Left,
    [MainNode("top")] Top,
    [MainNode("eatview", StartsClosed = true)] Eating,
    [MainNode("vipTipsView", StartsClosed = true)] VipTeaser,
    [MainNode("topleft/globalBuff")] Buffs,
    [MainNode("activity", StartsClosed = true)] Activities,
    [MainNode("LabaView")] Loudspeaker,
    [MainNode("marrystate")] WeddingState,
    [MainNode("marry")] Wedding,
    [MainNode("party")] Party,
    [MainNode("skillbtns")] Skills,
    [MainNode("BattleView", StartsHidden = true)] Battle,
    [MainNode("MainTipsView")] Digging,
    [MainNode("topleft/PKMode")] PkMode, // the head panel opens and closes it
    [MainNode("topleft/trailer", StartsHidden = true)] Trailer,
    [MainNode("topright/container/aheadActiveThing", StartsClosed = true)] Offer,
    [MainNode("left/task/panel/task")] Tracker,
    [MainNode("left/task/panel/team")] Team,
}

[AttributeUsage(AttributeTargets.Field)]
public sealed class MainNodeAttribute(string path) : Attribute
{
    public string Path => path;

    /// <summary>The part is opened by its own occasions, not with the screen.</summary>
    public bool StartsClosed { get; init; }

    /// <summary>Likewise, but it is only hidden: its closing would do more than that.</summary>
    public bool StartsHidden { get; init; }
}

/// <summary>On a panel: it is this part of the main screen. What is no panel takes its node in a method marked <c>[At(part)]</c>.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class InMainAttribute(MainPart part) : DeclarationAttribute
{
    public MainPart Part => part;
}

/// <summary>Gives the parts their nodes, and opens and closes them. A node that nobody has taken stays hidden.</summary>
public static class MainParts
{
    private static readonly Dictionary<MainPart, Func<IView>> Panels = Declared.With<InMainAttribute>()
        .ToDictionary(static found => found.Mark.Part, static found => Declared.InstanceOf((Type)found.Member).CreateDelegate<Func<IView>>());

    public static bool IsTaken(MainPart part) => Panels.ContainsKey(part) || Moments.IsTaken(part);

    public static SceneObject NodeOf(MainPart part) =>
        MainView.Instance.FindChild(RowOf(part).Path) ?? throw new InvalidOperationException($"the main screen has no {RowOf(part).Path}");

    public static IView? PanelOf(MainPart part) => Panels.GetValueOrDefault(part)?.Invoke();

    public static void Open(params ReadOnlySpan<MainPart> parts)
    {
        foreach (var part in parts) PanelOf(part)?.OpenView();
    }

    public static void Close(params ReadOnlySpan<MainPart> parts)
    {
        foreach (var part in parts) PanelOf(part)?.CloseView();
    }

    internal static void Bind()
    {
        foreach (var part in Enum.GetValues<MainPart>())
        {
            var node = NodeOf(part);
            if (!IsTaken(part)) node.SetActive(false);
            if (PanelOf(part) is { } panel)
            {
                node.SetActive(true); // its widgets wake before its Init
                panel.gameObject = node;
                if (RowOf(part).StartsClosed) panel.CloseView();
                else if (RowOf(part).StartsHidden) node.SetActive(false);
            }
            Moments.Run(part);
        }
    }

    private static MainNodeAttribute RowOf(MainPart part) => typeof(MainPart).GetField($"{part}")!.GetCustomAttribute<MainNodeAttribute>()!;
}
