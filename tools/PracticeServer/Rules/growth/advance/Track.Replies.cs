namespace Lanternvale.PracticeServer.Rules;

// The verbs as most tracks answer with them.
public abstract partial class Track
{
    public T Advance<T>(Hero hero, bool buysMissing) where T : TrackAdvance, new()
    {
        var (isDouble, it) = (Advance(hero, buysMissing), Of(hero));
        return new() { lvl = it.Stage, star = it.Star, bless = it.Wish, blessCount = it.Tries, blessExpire = it.WishEnds, isDouble = isDouble ? (byte)1 : (byte)0 };
    }

    public T TakeTalent<T>(Hero hero) where T : TrackTalent, new() => new() { talent = TakeTalent(hero) };

    public T TakeGrowth<T>(Hero hero) where T : TrackGrowth, new() => new() { grow = TakeGrowth(hero) };

    /// <typeparam name="TSkills">It tells the skills, and goes before the reply.</typeparam>
    public T RaiseSkill<T, TSkills>(Hero hero, byte pos) where T : new() where TSkills : TrackSkills, new()
    {
        hero.Send(new TSkills { skillList = RaiseSkill(hero, pos) });
        return new();
    }

    public T Claim<T>(Hero hero, byte left) where T : new()
    {
        Claim(hero, left);
        return new();
    }

    public T Wear<T>(Hero hero, byte look) where T : new()
    {
        Wear(hero, look);
        return new();
    }

    public T PutOn<T>(Hero hero, uint id) where T : new()
    {
        PutOn(hero, id);
        return new();
    }

    public T TakeOff<T>(Hero hero, uint id) where T : new()
    {
        TakeOff(hero, id);
        return new();
    }

    protected static T Told<T>(Progress it) where T : TrackInfo, new()
    {
        var told = new T { lvl = it.Stage, star = it.Star, talent = it.Talent, grow = it.Grow, bless = it.Wish, blessCount = it.Tries, blessExpire = it.WishEnds };
        if (told is HeroTrackInfo own) own.skillList = it.Skills;
        if (told is CompanionInfo companion) companion.normalSkills = it.Skills;
        return told;
    }
}
