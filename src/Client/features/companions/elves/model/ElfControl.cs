namespace com.game.module.Elf;

public sealed partial class ElfControl : BaseControl<ElfControl>
{
    /// <summary>Asks for the team.</summary>
    [At(FirstEntry.Elves)]
    public void Send_110_1() => Send(Module_110.write_110_1());

    /// <summary>Asks for the store.</summary>
    public void Send_110_2(byte qlty) => Send(Module_110.write_110_2(qlty));

    /// <summary>Feeds an elf with items and their counts.</summary>
    public void Send_110_3(uint id, List<PKeyValue> list) => Send(Module_110.write_110_3(id, list));

    /// <summary>Opens soul slots with others of its kind.</summary>
    public void Send_110_4(uint id, List<uint> eatId) => Send(Module_110.write_110_4(id, eatId));

    /// <summary>Raises a star.</summary>
    public void Send_110_5(uint id) => SendOnce(Module_110.write_110_5(id));

    /// <summary>Puts one elf into the team.</summary>
    public void Send_110_7(uint id, byte opt, byte pos) => Send(Module_110.write_110_7(id, opt, pos));

    /// <summary>Makes an elf of this kind from its soul pieces.</summary>
    public void Send_110_8(ushort id) => SendAndWait(Module_110.write_110_8(id));

    /// <summary>Puts equipment on. Here and in taking off, "elfId" is one owned elf and no kind.</summary>
    public void Send_110_10(uint elfId, uint goodsId) => Send(Module_110.write_110_10(elfId, goodsId));

    public void Send_110_11(uint elfId, byte pos) => Send(Module_110.write_110_11(elfId, pos));

    /// <summary>Destroys elves.</summary>
    public void Send_110_12(List<uint> elfList) => SendAndWait(Module_110.write_110_12(elfList));

    /// <summary>Sets the whole team: elves and their places.</summary>
    public void Send_110_13(List<PKeyValue> elfList) => SendAndWait(Module_110.write_110_13(elfList));

    /// <summary>Asks which kinds the player has ever had.</summary>
    public void Send_110_14() => Send(Module_110.write_110_14());

    /// <summary>Chooses the kind that follows the player, or 0.</summary>
    public void Send_110_15(uint elfID)
    {
        ElfMode.Instance.elfID = elfID;
        Send(Module_110.write_110_15(elfID));
    }

    /// <summary>Fills soul slots: each with an elf, or with 0.</summary>
    public void Send_110_16(uint id, List<PKeyValue> list)
    {
        Send(Module_110.write_110_16(id, list));
        AskForAll();
    }

    /// <summary>Melts four elves.</summary>
    public void Send_110_17(List<uint> list) => Send(Module_110.write_110_17(list));

    /// <summary>Asks for the skills.</summary>
    public void Send_110_18() => Send(Module_110.write_110_18());

    /// <summary>Wears a skill.</summary>
    public void Send_110_19(uint skillId) => Send(Module_110.write_110_19(skillId));

    public void EmptySouls(PElf elf) => Send_110_16(elf.id, Pairs(Enumerable.Range(0, elf.soulNum).Select(static slot => ((uint)slot, 0u))));

    /// <summary>Before elves are used up, those attached to them are set free.</summary>
    public void FreeSoulsOf(IEnumerable<uint> ids)
    {
        foreach (var id in ids)
            if (ElfMode.Instance.GetElfByID(id) is { list: not [] } elf) EmptySouls(elf);
    }

    internal static List<PKeyValue> Pairs(params IEnumerable<(uint Key, uint Value)> pairs) =>
        [.. pairs.Select(static pair => new PKeyValue { key = pair.Key, val = pair.Value })];

    /// <summary>Elves with the team's places, one after another.</summary>
    internal static List<PKeyValue> Placed(IEnumerable<uint> ids, uint from) => Pairs(ids.Select((id, i) => (id, from + (uint)i)));

    [At(RoleEntered.Elves)]
    private void AskForAll() => Send_110_2(0);
}
