using System.Collections;
using System.Reflection;

namespace Lanternvale.Roads;

/// <summary>Gives each handler of one control its message refused, empty, and with ids that have no row, while some panels are open.</summary>
internal sealed class RudeServer(Type control, Door[] doors) : Sweep
{
    /// <summary>Much of what a message brings is made in the frames after it.</summary>
    private const float Aftermath = 0.5f;

    private static readonly Type[] Modes =
        [.. typeof(Main).Assembly.GetTypes().Where(static type => type.IsAssignableTo(typeof(IMode)) && type is { IsAbstract: false, ContainsGenericParameters: false })];

    private readonly List<Door> _doors = [.. doors];

    public override void Play()
    {
        Begin(isVeteran: true);
        var handlers = Handler.Of(control).ToList();
        // Refusals come first, while there is still something to lose.
        foreach (var handler in handlers.Where(static handler => handler.CanBeRefused)) Try(handler, "refused", Refuse);
        Faults.Allow(Faults.MissingRow, fromNowOn: true);
        foreach (var handler in handlers) Try(handler, "empty", handler => Survive(handler, handler.Empty(), mayThrow: false));
        foreach (var handler in handlers) Try(handler, "with unknown ids", handler => Survive(handler, handler.Unknown(), mayThrow: true));

        foreach (var door in doors) door.Close(Trip);
        CommonNewItemsAlertView.Existing?.CloseView(); // gifts that came late have been taken for usual, and go by page by page
        Tidy();
        ExpectFreedom();
    }

    private void Try(Handler handler, string form, Action<Handler> send)
    {
        Faults.During = "opening the panels";
        foreach (var door in _doors.FindAll(static door => !door.IsOpen))
        {
            var known = Faults.Found.Count;
            door.Open(Trip);
            if (Faults.Found.Count == known && door.IsOpen) continue;
            Faults.Found.RemoveRange(known, Faults.Found.Count - known); // the other sweep's business
            door.Close(Trip);
            _doors.Remove(door);
        }
        KeepWhatIsOpen();

        Faults.During = $"{handler.Code} {form}";
        Trip.ForgetOutcome();
        send(handler);
        AwaitRest();
        Tidy();
        if (doors.Length == 0) ExpectFreedom();
    }

    private void Refuse(Handler handler)
    {
        var before = Possessions();
        handler.Hear(handler.Refused());
        if (Trip.Toasts.Count == 0 && Question == null && !Sweeps.IsQuiet(handler.Code)) // of several controls that hear it, one tells
            foreach (var other in Sweeps.Beside(handler).Where(static other => other.CanBeRefused)) other.Hear(other.Refused());
        foreach (var lost in before.Except(Possessions())) Faults.Add($"{lost} is lost", isOfDeed: true);
        var isSaid = Trip.Toasts.Count > 0; // what is said later may be about something else
        Trip.Settle();
        if (!isSaid && Question == null && !Sweeps.IsQuiet(handler.Code))
            Faults.Add($"the refusal is not shown (where that is meant, the feature's roads say [Quiet(\"{handler.Code}\")])");
    }

    /// <summary>What no real server would send may end in one logged error.</summary>
    private void Survive(Handler handler, object message, bool mayThrow)
    {
        var known = Faults.Found.Count;
        handler.Hear(message);
        Wait(Aftermath);
        Trip.Settle();
        var errors = Faults.Found[known..];
        var isOne = errors.DistinctBy(static error => error[(error.LastIndexOf('(') + 1)..].Split(' ')[0]).Count() == 1; // from one place, if for each entry of a list
        if (isOne && (mayThrow || !Faults.IsException(errors[0]))) Faults.Found.RemoveRange(known, errors.Count);
    }

    /// <summary>The fields of the modes and of the player's record that hold something.</summary>
    private static HashSet<string> Possessions() =>
    [
        .. from owner in Modes.Select(static mode => Sweeps.Single(mode, nameof(Singleton<>.Existing))).Append(Me).OfType<object>()
           from field in owner.GetType().GetFields(BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance)
           where field.GetValue(owner) switch
           {
               null or bool or Delegate or Enum or Timer => false,
               string text => text != "",
               ICollection items => items.Count > 0,
               IConvertible number when field.FieldType.IsPrimitive => number.ToDouble(null) != 0,
               _ => true,
           }
           select $"{owner.GetType().Name}.{field.Name.TrimStart('<').Split('>')[0]}",
    ];
}
