namespace com.game.module.Workshop;

/// <summary>The ten ordinary places of the outfit. What the workshop does, it does to the place, whatever is worn there.</summary>
public static class WornPlaces
{
    public const int Count = 10;

    /// <summary>What the player has on in them, by place.</summary>
    public static List<PGoods> Pieces =>
        [.. RoleMode.Instance.GetCurEquipSetList(0).Where(static worn => worn.pos is >= 1 and <= Count).OrderBy(static worn => worn.pos)];

    /// <summary>The records, by place.</summary>
    public static IEnumerable<PEquipPos> All => RoleMode.Instance.equipPos.OrderBy(static place => place.pos);

    public static PEquipPos? Of(PGoods worn) => RoleMode.Instance.GetEquipPos(worn.pos);

    public static PGoods? WornAt(PEquipPos place) => RoleMode.Instance.getEquipByPos(place.pos, MeVo.instance.EquipSet);
}
