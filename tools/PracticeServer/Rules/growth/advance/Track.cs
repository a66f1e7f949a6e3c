using com.game.module.Advance;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>
/// A track of growth. One derives from it, says what its messages are, and answers each request with one of the verbs here; it is found by
/// itself. It keeps nothing: all is in the hero's <see cref="Progress"/>.
/// </summary>
/// <param name="gate">The feature at whose level it opens.</param>
/// <param name="location">Where its worn equipment lies.</param>
public abstract partial class Track(string name, int gate, byte location, GoodsConst.EquipType equipment)
{
    public static readonly Refusal AtTheTop = new(6901), Full = new(6902), TooEarly = new(6903), Mastered = new(6905);

    internal static readonly Track[] All =
        [.. typeof(Track).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(Track)) && !type.IsAbstract).Select(Activator.CreateInstance).Cast<Track>()];

    private const uint WishOfAnAttempt = 10, ChanceOfDouble = 2000, WishLasts = 24 * WorldClock.Hour;

    /// <summary>It begins at its gate. Otherwise a request has to <see cref="Begin"/> it.</summary>
    protected virtual bool BeginsByItself => true;

    protected virtual bool MayDouble => true;

    /// <summary>The type of the ranking that lists heroes by their stage; 0 for none.</summary>
    internal virtual int Ranking => 0;

    public abstract TrackStage? StageAt(int level);

    protected abstract object Info(Progress progress);

    /// <summary>The notice that the wish value is gone.</summary>
    protected abstract object Lapse();

    /// <summary>Tells everybody in sight of <see cref="Progress.Look"/>.</summary>
    protected abstract void ShowLook(Hero hero, Progress progress);

    public Progress Of(Hero hero) => hero.Record<Tracks>().On(name);

    public object InfoOf(Hero hero)
    {
        Offer(hero); // to a hero from before there were tracks
        return Info(Of(hero));
    }

    public void Begin(Hero hero)
    {
        hero.NeedGate(gate);
        Need(Of(hero).Stage == 0, No.AlreadyYours);
        Reach(hero, 1);
        Begun(hero);
        hero.Send(Info(Of(hero)));
    }

    /// <summary>The first time that it is asked for is the time of the offer.</summary>
    protected uint OfferedAt(Hero hero)
    {
        var progress = Of(hero);
        if (progress.Offered == 0) progress.Offered = hero.Clock.Now;
        return progress.Offered;
    }

    /// <summary>Begins it for a diamond on the day of the offer, and for nothing later.</summary>
    protected void AcceptOffer(Hero hero)
    {
        hero.NeedGate(gate);
        Need(Of(hero).Stage == 0, No.AlreadyYours);
        if (OfferedAt(hero) >= hero.Clock.Midnight) hero.Pay(Diamonds(1));
        Begin(hero);
    }

    /// <summary>Puts a hero at the first star of a stage, with the skills that it has by then.</summary>
    public Progress Reach(Hero hero, int stage)
    {
        var progress = Of(hero);
        progress.Stage = (byte)stage;
        progress.Star = 1;
        progress.Wish = 0;
        progress.Tries = 0;
        progress.WishEnds = 0;
        progress.Skills.AddRange(SkillsBy(stage).Where(skill => !progress.Skills.Exists(known => known.key == skill.key)));
        return progress;
    }

    /// <summary>One attempt; tells whether it counted twice.</summary>
    public bool Advance(Hero hero, bool buysMissing)
    {
        var (progress, stage) = Present(hero);
        Need(StageAt(stage.Level + 1) != null, AtTheTop);
        hero.Pay(Shelves.Cost(hero, stage.Item, stage.Need, buysMissing));
        var isDouble = MayDouble && hero.Chance.Hits(ChanceOfDouble);
        progress.Wish += isDouble ? 2 * WishOfAnAttempt : WishOfAnAttempt;
        progress.Tries++;
        if (progress.Wish >= stage.WishCap(progress.Star)) Rise(hero, progress, stage);
        else if (stage.Expires && progress.WishEnds == 0)
        {
            progress.WishEnds = hero.Clock.Now + WishLasts;
            WatchWish(hero);
        }
        hero.Did(new Advanced(this));
        return isDouble;
    }

    public void Claim(Hero hero, byte left)
    {
        var progress = Of(hero);
        Need(left < progress.Stage, TooEarly);
        Need(!progress.Claimed.Contains(left), No.AlreadyYours);
        hero.Give(Items((StageAt(left) ?? throw No.SuchThing).Rewards));
        progress.Claimed.Add(left);
    }

    internal void PayUnclaimed(Hero hero)
    {
        for (byte left = 1; left < Of(hero).Stage; left++)
            if (!Of(hero).Claimed.Contains(left)) Claim(hero, left);
    }

    public void Wear(Hero hero, byte look)
    {
        var progress = Of(hero);
        Need(progress.Stage != 0 && look <= progress.Stage, TooEarly);
        progress.Look = look;
        ShowLook(hero, progress);
    }

    internal void Offer(Hero hero)
    {
        if (BeginsByItself && Of(hero).Stage == 0 && hero.Level >= Row<SysGuideLimitVo>(gate).lvl) Begin(hero);
    }

    internal void WatchWish(Hero hero)
    {
        if (Of(hero) is not { WishEnds: not 0 and var end } progress) return;
        hero.After((double)end - hero.Clock.Now, () =>
        {
            if (progress.WishEnds != end) return;
            progress.Wish = 0;
            progress.Tries = 0;
            progress.WishEnds = 0;
            TellLapse(hero);
        });
    }

    protected virtual void TellLapse(Hero hero) => hero.Send(Lapse());

    /// <summary>The first look is put on at once.</summary>
    protected virtual void Begun(Hero hero) => Wear(hero, 1);

    /// <summary>The slots that a stage has, each with the skill that it begins with.</summary>
    protected virtual IEnumerable<PKeyValue> SkillsBy(int stage) =>
        (StageAt(stage)?.Skills ?? []).Select(static (skill, i) => new PKeyValue { key = (uint)i + 1, val = (uint)skill });

    private (Progress, TrackStage) Present(Hero hero) => (Of(hero), StageAt(Of(hero).Stage) ?? throw No.NotBegun);

    private void Rise(Hero hero, Progress progress, TrackStage stage)
    {
        if (progress.Star < stage.WishCaps.Length)
        {
            progress.Star = (byte)(progress.Star + 1);
            progress.Wish = 0;
            progress.Tries = 0;
            progress.WishEnds = 0;
            return;
        }
        Reach(hero, stage.Level + 1);
        hero.Did(new StageReached(this, progress.Stage));
    }
}
