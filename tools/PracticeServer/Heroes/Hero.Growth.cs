using System.Text.Json.Serialization;

namespace Lanternvale.PracticeServer;

// Level, experience, vigour and attributes.
public sealed partial class Hero
{
    public const int TopLevel = 400, FullVigour = 120;

    private const int HelpedFromLevel = 41, HelpALevel = 100;

    /// <summary>The sum that is being made; a rule that asks for the attributes while it adds to them sees this.</summary>
    private Attributes? _summing;

    [JsonInclude]
    public ushort Level
    {
        get;
        internal set
        {
            field = value;
            _isStirred = true;
        }
    } = 1;

    /// <summary>Gathered towards the next level.</summary>
    [JsonInclude] public ulong Exp { get; private set; }

    public ulong ExpFull => ExpToLeave(Level);

    public int Vigour
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, ushort.MaxValue);
            _isStirred = true;
        }
    } = FullVigour;

    /// <summary>The sum of what level, equipment and the rules <c>On(Hero, Attributes)</c> give, made anew at each asking.</summary>
    public Attributes Attributes
    {
        get
        {
            if (_summing != null) return _summing;
            var wasStirred = _isStirred;
            try { return Raise(_summing = Attributes.BornWith(this)); }
            finally
            {
                _summing = null;
                _isStirred = wasStirred;
            }
        }
    }

    /// <summary>When whole.</summary>
    public ulong Health => (ulong)Attributes[PropertyConst.hp];

    public ulong Power => Attributes.Power;

    /// <summary>That of the middle one of the cast.</summary>
    public static int LevelOfTheWorld { get; } = Cast.Personas.Select(static one => one.Level).Order().ElementAt(Cast.Personas.Count / 2);

    /// <summary>What experience brings on top to those who are behind the world, in ten-thousandths.</summary>
    public int WorldBonus => Level < HelpedFromLevel ? 0 : Math.Max(0, LevelOfTheWorld - Level) * HelpALevel;

    internal List<RoleExpIncMsg_3_10> UntoldExp { get; } = [];

    public static ulong ExpToLeave(int level) => (ulong)(60 + 30 * level + 10 * level * level);

    /// <summary>Rounded up, as the client shows it.</summary>
    public long WithWorldBonus(long exp) => (exp * (10_000 + WorldBonus) + 9_999) / 10_000;

    /// <param name="plain">What it was before it was raised; the number that floats over the hero then names the share.</param>
    /// <param name="silently">No number floats over the hero.</param>
    public void GainExp(long amount, long plain = 0, bool silently = false)
    {
        if (amount <= 0) return;
        var (level, exp) = ((int)Level, Exp + (ulong)amount);
        var last = Raise(new LastLevel()).Value;
        while (level < last && exp >= ExpToLeave(level)) exp -= ExpToLeave(level++);
        if (level == TopLevel) exp = Math.Min(exp, ExpToLeave(level));
        var shown = level > Level ? (ulong)amount : exp - Exp; // the bar of the top level stops when it is full
        var percent = plain > 0 ? amount * 100 / plain - 100 : 0;
        if (Session != null) UntoldExp.Add(new() { inc = (uint)Math.Min(shown, uint.MaxValue), type = silently ? (byte)1 : (byte)0, rate = (uint)percent * 100 });
        Reach(level, exp);
    }

    /// <summary>Puts the hero at the beginning of another level; rules hear of each one gained.</summary>
    public void SetLevel(int level) => Reach(Math.Clamp(level, 1, TopLevel), level == Level ? Exp : 0);

    public void PayVigour(int amount)
    {
        Need(Vigour >= amount, No.Vigour);
        Vigour -= amount;
    }

    /// <summary>Rules <c>On(Hero, RoleVigourInfoMsg_3_41)</c> fill in the purchases.</summary>
    public RoleVigourInfoMsg_3_41 VigourInfo() => Raise(new RoleVigourInfoMsg_3_41 { vigour = (ushort)Vigour, vigourFull = FullVigour });

    private void Reach(int level, ulong exp)
    {
        var before = Level;
        Level = (ushort)level;
        Exp = exp;
        for (var gained = before + 1; gained <= level; gained++) Did(new LevelGained(gained));
    }
}
