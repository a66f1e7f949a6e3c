using com.world.bases.consts;

namespace com.game.vo;

/// <summary>How much a monster hates one attacker.</summary>
public class Hatred
{
    public int type;
    public ulong id, value;
}

// Strong monsters remember who hurt them and go for the head of their list.
public partial class MonsterVo
{
    private const uint FirstHatredPerLevel = 500;

    /// <summary>How much more than the head another one must be hated to take its place.</summary>
    private const double Loyalty = 1.2;

    public List<Hatred> HatredValues { get; } = [];

    /// <summary>Where the server follows every step it keeps the list itself.</summary>
    public bool isHaveHatred => MonsterVO?.quality == StrongQuality && !MapParser.Instance.NeedSyn;

    /// <summary>Remembers an attack. What a companion does is its master's doing.</summary>
    public void AddHatred(ActionDisplay? attackDisplay, ulong value, bool attNow)
    {
        if (attackDisplay is { Type: DisplayType.PET } && attackDisplay.GetMeVoByType<TrumpVo>() is { } pet) attackDisplay = pet.MasterDisplay;
        if (attackDisplay?.GetVo() is not { } attacker) return;

        var hatred = HatredValues.Find(known => known.type == attackDisplay.Type && known.id == attacker.Id);
        if (hatred == null)
        {
            hatred = new() { type = attackDisplay.Type, id = attacker.Id, value = (uint)Level * FirstHatredPerLevel + value };
            HatredValues.Add(hatred);
        }
        else if (hatred != HatredValues[0]) hatred.value += value;

        var head = HatredValues[0];
        if (hatred == head || !attNow && head.value * Loyalty >= hatred.value) return;
        HatredValues.Remove(hatred);
        HatredValues.Insert(0, hatred);
    }
}
