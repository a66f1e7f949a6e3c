namespace Lanternvale.Engine;

/// <summary>Chooses the clip that its object's <see cref="ClipAnimation"/> plays by a whole number that the game sets by name.</summary>
public sealed class Animator : Component
{
    private readonly Dictionary<string, int> _numbers = new(StringComparer.Ordinal);

    /// <summary>The number that chooses among <see cref="ClipNames"/>; others are only remembered.</summary>
    public string Parameter = "State";
    public List<string> ClipNames = [];

    /// <summary>What plays now; its length and whether it loops can be read from the first frame on.</summary>
    public ClipState? Playing => Get<ClipAnimation>()?.Playing;

    public int GetInteger(string name) => _numbers.GetValueOrDefault(name);

    public void SetInteger(string name, int value)
    {
        _numbers[name] = value;
        if (name == Parameter) Choose();
    }

    protected override void OnEnable() => Choose();

    private void Choose()
    {
        var number = GetInteger(Parameter);
        if (number >= 0 && number < ClipNames.Count) Get<ClipAnimation>()?.Play(ClipNames[number]);
    }
}
