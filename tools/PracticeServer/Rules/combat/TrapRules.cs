using com.world.bases;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The traps that a map's drawing places. The client plays them; each player finds them all anew on every visit.</summary>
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
            where mark.itemType == ItemTypeConstant.BACKGROUD && FindRow<SysTrapVo>((uint)mark.id) != null
            select new PMapElem { id = hero.World.NewId(), elemId = (uint)mark.id, x = (ushort)mark.tx, y = (ushort)mark.ty }];
        if (traps.Count > 0) hero.Send(new MapElemEnterMsg_4_26 { elems = traps });
    }

    /// <summary>The reply names the kind, whose row tells the client what to show.</summary>
    public static object On(Hero hero, Request_4_28 request)
    {
        var traps = hero.Note<Laid>().Traps;
        var trap = traps.Find(laid => laid.id == request.id && Row<SysTrapVo>(laid.elemId).type == PickedUp) ?? throw No.SuchThing;
        traps.Remove(trap);
        hero.GiveBuff(Numbers(Row<SysTrapVo>(trap.elemId).data)[0]);
        return new MapElemRemoveMsg_4_28 { id = trap.elemId };
    }

    /// <summary>Gold from a fountain, and no more than one here gives at a time.</summary>
    public static void On(Hero hero, Request_8_32 request)
    {
        var fountains = hero.Note<Laid>().Traps.Select(static laid => Row<SysTrapVo>(laid.elemId)).Where(static row => row is { type: 2, subType: GivesGold });
        if (fountains.Any(row => Numbers(row.data)[1] == request.gold)) hero.Give(Gold(request.gold));
    }
}
