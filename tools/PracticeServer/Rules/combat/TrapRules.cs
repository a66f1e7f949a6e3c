using com.world.bases;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The client lays and plays a map's traps itself. Only what is picked up comes from here: at the points that are numbered after it.</summary>
public static class TrapRules
{
    private const int PickedUp = 4, GivesGold = 3;

    private sealed class Laid
    {
        public List<PMapElem> Traps = [];
    }

    public static void On(Hero hero, Arrived arrival)
    {
        var traps = hero.Note<Laid>().Traps = [.. from mark in arrival.Place.Data?.elements ?? []
            where mark.itemType == ItemTypeConstant.PLAYGROUND && FindRow<SysTrapVo>((uint)mark.id)?.type == PickedUp
            select new PMapElem { id = hero.World.NewId(), elemId = (uint)mark.id, x = (ushort)mark.tx, y = (ushort)mark.ty }];
        if (traps.Count > 0) hero.Send(new MapElemEnterMsg_4_26 { elems = traps });
    }

    /// <summary>The reply names the kind, whose row tells the client what to show.</summary>
    public static object On(Hero hero, Request_4_28 request)
    {
        var traps = hero.Note<Laid>().Traps;
        var trap = traps.Find(laid => laid.id == request.id) ?? throw No.SuchThing;
        traps.Remove(trap);
        hero.GiveBuff(Numbers(Row<SysTrapVo>(trap.elemId).data)[0]);
        return new MapElemRemoveMsg_4_28 { id = trap.elemId };
    }

    /// <summary>Gold from a fountain, and no more than one here gives at a time.</summary>
    public static void On(Hero hero, Request_8_32 request)
    {
        var fountains = hero.Place?.Data?.getMapBackGroundVos()?.Select(static mark => FindRow<SysTrapVo>((uint)mark.id)) ?? [];
        if (fountains.Any(row => row is { type: 2, subType: GivesGold } && Numbers(row.data)[1] == request.gold)) hero.Give(Gold(request.gold));
    }
}
