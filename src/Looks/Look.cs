using System.Collections;
using System.Numerics;
using System.Runtime.CompilerServices;
using Lanternvale.Engine;

namespace Lanternvale.Looks;

/// <summary>
/// A small demonstration: a person opens it in the window with <c>./play.sh --look name</c>, and the tests play its
/// <see cref="Try"/> without one. Each class here is found by its name in lower case, without "Look".
/// </summary>
public abstract class Look
{
    public string Name => GetType().Name.Replace("Look", "").ToLowerInvariant();

    /// <summary>Puts the scene into the empty world.</summary>
    public abstract void Show();

    /// <summary>What a person would try, one step a frame, with what must come of it.</summary>
    public virtual IEnumerable Try(Visitor visitor) => Array.Empty<object>();

    public static IReadOnlyList<Look> All { get; } =
        [.. typeof(Look).Assembly.GetTypes().Where(t => t.IsSubclassOf(typeof(Look)) && !t.IsAbstract)
            .Select(t => (Look)Activator.CreateInstance(t)!).OrderBy(look => look.Name, StringComparer.Ordinal)];

    public static Look Find(string name) => All.FirstOrDefault(look => look.Name == name)
        ?? throw new ArgumentException($"there is no look '{name}'; there are {string.Join(", ", All.Select(look => look.Name))}");
}

/// <summary>The person who tries a look: points, presses, types, and says what was expected but did not come.</summary>
public sealed class Visitor(HeadlessInput input)
{
    public HeadlessInput Input => input;

    /// <summary>Presses and releases the pointer at a place of the screen, in pixels from the bottom left.</summary>
    public IEnumerable Click(Vector2 at)
    {
        input.Pointer = at;
        input.PointerHeld = true;
        yield return null;
        input.PointerHeld = false;
        yield return null;
    }

    /// <summary>Clicks what the interface shows at a place of the world.</summary>
    public IEnumerable Click(Vector3 world)
    {
        var place = Camera.ForLayer(Layers.UI)!.WorldToScreen(world);
        return Click(new Vector2(place.X, place.Y));
    }

    /// <summary>Drags from one place of the world to another, in a few steps.</summary>
    public IEnumerable Drag(Vector3 from, Vector3 to)
    {
        var camera = Camera.ForLayer(Layers.UI)!;
        for (var i = 0; i <= 4; i++)
        {
            var place = camera.WorldToScreen(Vector3.Lerp(from, to, i / 4f));
            input.Pointer = new(place.X, place.Y);
            input.PointerHeld = true;
            yield return null;
        }
        input.PointerHeld = false;
        yield return null;
    }

    public IEnumerable Type(string text)
    {
        input.TypedText = text;
        yield return null;
        input.TypedText = "";
    }

    public IEnumerable Press(Key key)
    {
        input.Held.Add(key);
        yield return null;
        input.Held.Remove(key);
        yield return null;
    }

    public void Expect(bool met, [CallerArgumentExpression(nameof(met))] string what = "")
    {
        if (!met) throw new UnexpectedException($"expected {what}");
    }
}

public sealed class UnexpectedException(string message) : Exception(message);
