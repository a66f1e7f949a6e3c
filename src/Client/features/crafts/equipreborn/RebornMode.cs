namespace com.game.module.EquipReborn;

/// <summary>Two like pieces become one, with the hidden attributes of either.</summary>
public sealed class RebornMode : BaseMode<RebornMode>
{
    public const int UPDATE_REBORN = 111;

    public void OnReborn(uint equipId) => DataUpdateWithParam(UPDATE_REBORN, equipId);

    /// <summary>What would remain: the main piece, unless only the second one is worn.</summary>
    public PGoods TryReborn(PGoods g1, PGoods g2)
    {
        if (IsWorn(g1) || !IsWorn(g2)) return g1.DeepCopy();
        var result = g2.DeepCopy();
        result.equip[0].appraiseAttr = g1.equip[0].appraiseAttr;
        return result;
    }

    public List<byte> getRebornAllLIst(List<PGoods>? equipList = null) =>
        [.. (equipList ?? RoleMode.Instance.equipList).SelectMany(static piece => piece.equip.Take(1))
            .Select(static piece => piece.transLvl).Where(static level => level != 0)];

    private static bool IsWorn(PGoods piece) => RoleMode.Instance.getEquipById(piece.id) != null;
}

public sealed partial class RebornControl : BaseControl<RebornControl>
{
    /// <param name="attr_equip">Whose hidden attributes stay: 1 or 2.</param>
    public void Reborn(uint equipId1, uint equipId2, byte attr_equip) => SendOnce(Module_14.write_14_19(equipId1, equipId2, attr_equip));

    private void Fun_14_19(INetData data) => IfGranted(data.Read<SmeltTransMsg_14_19>(), reply => RebornMode.Instance.OnReborn(reply.equipId));
}
