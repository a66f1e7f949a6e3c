using System.Reflection;

namespace Lanternvale.Roads;

/// <summary>How a panel is opened where no road leads to it: as its feature's roads say in a method <c>Opens</c>, else plainly.</summary>
internal sealed class Door(Type type)
{
    /// <summary>A card waits for its turn, but not for longer than this where nothing else is going on.</summary>
    private const float LongestTurn = 4;

    private static readonly ILookup<Type, MethodInfo> Openers = Script.Classes
        .SelectMany(static roads => roads.GetMethods(BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static))
        .Where(static method => method.Name == "Opens" && method.GetParameters().Length == 1).ToLookup(static method => method.GetParameters()[0].ParameterType);

    public string Name => type.Name;

    public bool IsDeclared => Openers.Contains(type);

    public bool IsBeforeTheWorld => Openers[type].Any(static opener => opener.IsDefined(typeof(BeforeTheWorldAttribute)));

    public IPanel Panel => (IPanel)Sweeps.Single(type)!;

    /// <summary>Also when another panel hides it.</summary>
    public bool IsOpen => Sweeps.Single(type, nameof(Singleton<>.Existing)) is IPanel { IsOpened: true };

    /// <summary>Its root, while it is shown.</summary>
    public SceneObject? Root => Sweeps.Single(type, nameof(Singleton<>.Existing)) is IPanel { IsOpened: true, gameObject: { ActiveInWorld: true } root } ? root : null;

    /// <summary>The rows of a list may be toggles too, but they turn no page.</summary>
    public List<SceneObject> Tabs =>
        Root is { } root ? Touchable.LiveIn(root).FindAll(static one => one.Get<Toggle>() is { Group: not 0 } && one.GetAbove<RowList>() == null) : [];

    /// <summary>A name without its number stands for all rows of a list.</summary>
    public bool IsSpared(SceneObject widget) => Sweeps.IsSpared($"{Name}/{widget.Name}")
        || Sweeps.IsSpared($"{Name}/{PressEverything.Digits().Replace(widget.Name, "")}");

    public void Open(Trip trip)
    {
        // The panels of a fight are tried in the town too.
        if (type.GetProperty(nameof(BaseView<>.viewType))?.GetValue(Panel) is ViewType root) ViewTree.RootOf(root).SetActive(true);
        if (Openers[type].FirstOrDefault() is { } opener)
        {
            var roads = (Road)Activator.CreateInstance(opener.ReflectedType!)!;
            roads.Trip = trip;
            opener.Invoke(roads, BindingFlags.DoNotWrapExceptions, null, [Panel], null);
        }
        else Panel.OpenView();
        for (var end = Clock.RealTime + LongestTurn; Panel is ICard && !IsOpen && Clock.RealTime < end;) trip.Step();
        trip.Settle();
    }

    public void Close(Trip trip)
    {
        if (IsOpen) Panel.CloseView();
        trip.Settle();
    }
}
