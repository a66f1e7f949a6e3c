namespace Lanternvale.Engine.UI;

/// <summary>Lets its sprite show "name (1)", "name (2)" and so on, as far as the atlas has them, over and over.</summary>
public sealed class SpriteFrames : Component
{
    private readonly List<string> _frames = [];
    private float _passed;

    [Stored] public float PerSecond { get; set; } = 6;

    [Stored]
    public string Prefix
    {
        get;
        set
        {
            field = value;
            _passed = 0;
            _frames.Clear();
        }
    } = "";

    protected override void OnStep()
    {
        if (Get<Sprite>() is not { Atlas: { } atlas } sprite) return;
        if (_frames.Count == 0)
            _frames.AddRange(Enumerable.Range(1, 99).Select(number => $"{Prefix} ({number})").TakeWhile(name => atlas.Find(name) != null));
        if (_frames.Count > 0) sprite.SpriteName = _frames[(int)((_passed += Clock.Delta) * PerSecond) % _frames.Count];
    }
}
