namespace Lanternvale.PracticeServer.Rules;

/// <summary>A companion's track: the reply to an attempt tells nothing, so the record goes before it.</summary>
public abstract class CompanionTrack(string name, int gate, byte location, GoodsConst.EquipType equipment) : Track(name, gate, location, equipment)
{
    /// <summary>Answers 1 for an attempt that counted twice.</summary>
    public byte Attempt(Hero hero, bool buysMissing)
    {
        var isDouble = Advance(hero, buysMissing);
        hero.Send(InfoOf(hero));
        return isDouble ? (byte)1 : (byte)0;
    }

    /// <summary>Answers the skill that the slot has now.</summary>
    public uint Teach(Hero hero, byte pos) => RaiseSkill(hero, pos).Find(slot => slot.key == pos)!.val;

    /// <summary>The client does not ask for the record then, as it does for the hero's own tracks.</summary>
    protected override void TellLapse(Hero hero)
    {
        hero.Send(InfoOf(hero));
        base.TellLapse(hero);
    }

    /// <summary>A companion stays in until it is sent out.</summary>
    protected override void Begun(Hero hero) { }
}
