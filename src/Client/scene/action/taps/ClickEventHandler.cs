using System.Numerics;
using com.game.module.Npc;
using com.world.bases.consts;

namespace com.world.bases;

/// <summary>
/// What becomes of a tap on somebody. The player walks to the people of a place first; whoever that is waits here until the player has come.
/// The other parts of the class hold the reactions, and the places under the player's feet that lead somewhere.
/// </summary>
public static partial class ClickEventHandler
{
    /// <summary>Two tiles.</summary>
    private const float Near = 1.5488f, AfterPanel = 0.1f;

    private enum Arrival { AtOnce, AfterPanel, Pending }

    [OfPlayer] private static BaseDisplay? _display;
    [OfPlayer] private static Arrival arrival;

    /// <summary>Remembers to whom the player walks.</summary>
    public static void SaveClicker(BaseDisplay? display) => _display = display ?? _display;

    public static BaseDisplay? GetClicker() => _display;

    [At(ClearingScene.Clicks)]
    public static void RemoveClicker() => _display = null;

    /// <summary>The pointer is on something of the interface.</summary>
    public static bool monseClickEnable() => Input.IsPointerOverInterface;

    /// <summary>The player has come to whom it walked to.</summary>
    public static bool IsHit()
    {
        if (_display is not { GoCloth: { IsDestroyed: false } there } || AppMap.Instance.me is not { } me) return false;
        var here = me.GoMount.Exists ? me.GoMount : me.GoCloth;
        return here.Exists && Vector3.DistanceSquared(here.Transform.Position, there.Transform.Position) <= Near;
    }

    /// <summary>Deals with whom the player has reached; called each frame while it is near. An open panel comes first, and one to which it leads.</summary>
    public static void Call()
    {
        if (ViewManager.hasOpen || ViewManager.IsLoading)
        {
            if (NpcDialogView.Instance.IsOpened) RemoveClicker();
            else arrival = Arrival.AfterPanel;
            return;
        }
        if (_display is not { } reached) return;
        switch (arrival)
        {
            case Arrival.AtOnce: Call(reached); break;
            case Arrival.AfterPanel:
                arrival = Arrival.Pending;
                Timers.After(AfterPanel, () => CallAfterPanel(reached));
                break;
        }
    }

    private static void CallAfterPanel(BaseDisplay reached)
    {
        if (!ViewManager.hasOpen && ViewManager.IsLoading) // perhaps the next one
        {
            arrival = Arrival.AfterPanel;
            return;
        }
        arrival = Arrival.AtOnce;
        if (_display == reached) RemoveClicker();
        if (!ViewManager.hasOpen) hitCallback(reached);
    }

    /// <summary>Deals with somebody at once.</summary>
    public static void Call(BaseDisplay display)
    {
        RemoveClicker();
        hitCallback(display);
    }

    /// <summary>Takes everything that lies about. Money comes by itself.</summary>
    public static void PickDropthing()
    {
        foreach (var thing in AppMap.Instance.ObjectList.AsEnumerable().Reverse().ToArray())
            if (thing.Type is DisplayType.SUBTYPE_HP or DisplayType.SUBTYPE_MP or DisplayType.SUBTYPE_BAOXIANG or DisplayType.SUBTYPE_BAOXIANGKAI
                && thing is { GoBase: { IsDestroyed: false } root, Controller: not null })
                root.GetBelow<DropGoodsController>()?.BePicked();
    }
}
