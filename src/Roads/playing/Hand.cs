namespace Lanternvale.Roads;

/// <summary>Moves the pointer and presses keys, frame by frame. Places are pixels from the bottom left; the other part finds them.</summary>
internal sealed partial class Hand(Trip trip, HeadlessInput input)
{
    private const int DragFrames = 8;

    /// <summary>A hand does not let go at once.</summary>
    private const float ClickSeconds = 0.12f;

    public void Click(Vector2 at, int times = 1)
    {
        for (; times > 0; times--)
        {
            Down(at);
            trip.Wait(ClickSeconds);
            input.PointerHeld = false;
            trip.Step();
        }
    }

    public void Down(Vector2 at)
    {
        if (input.PointerHeld) Up();
        input.Pointer = at;
        input.PointerHeld = true;
        trip.Step();
    }

    public void Move(Vector2 to)
    {
        input.Pointer = to;
        trip.Step();
    }

    public void Down(Key key)
    {
        input.Held.Add(key);
        trip.Step();
    }

    public void Up()
    {
        input.PointerHeld = false;
        input.Held.Clear();
        trip.Step();
    }

    public void Drag(Vector2 from, Vector2 to, float seconds)
    {
        Down(from);
        for (var frame = 1f; frame <= DragFrames; frame++)
        {
            input.Pointer = Vector2.Lerp(from, to, frame / DragFrames);
            trip.Step();
        }
        trip.Wait(seconds);
        Up();
    }

    public void Wheel(Vector2 at, float turns)
    {
        input.Pointer = at;
        input.Wheel = -turns;
        trip.Step();
        input.Wheel = 0;
        trip.Wait(0.4f);
    }

    /// <summary>For two frames: much of the game looks only at every second one.</summary>
    public void Press(params Key[] keys)
    {
        input.Held.UnionWith(keys);
        trip.Step();
        trip.Step();
        input.Held.ExceptWith(keys);
        trip.Step();
    }

    public void Type(string text)
    {
        foreach (var letter in text.EnumerateRunes())
        {
            input.TypedText = letter.ToString();
            trip.Step();
        }
        input.TypedText = "";
    }
}
