namespace Lanternvale.PracticeServer.Rules;

/// <summary>What the crafts share: the places of the outfit, and the materials for working on them.</summary>
public static class WorkshopRules
{
    public static readonly Refusal AtTheTop = new(1401), NoMatch = new(1403);

    extension(Hero hero)
    {
        public List<PEquipPos> Outfit => hero.Record<PlaceRules.Places>().All;

        /// <summary>Refuses unless something is worn there.</summary>
        public (PEquipPos Place, SysEquipVo Piece) Wearing(int place) =>
            (hero.Outfit.Find(record => record.pos == place) ?? throw No.SuchThing, Row<SysEquipVo>((hero.Goods.WornAt(place) ?? throw No.Goods).goodsId));

        /// <summary>By the instance id of what is worn.</summary>
        public (PEquipPos Place, SysEquipVo Piece) WearingPiece(uint id) => hero.Wearing((hero.Goods.Worn.Find(worn => worn.id == id) ?? throw No.Goods).pos);

        /// <summary>The record must be there before the reply: automatic loops decide by it.</summary>
        public T Changed<T>(PEquipPos place, T reply)
        {
            hero.Send(new SmeltGetEquipInfoMsg_14_2 { info = [place] });
            return reply;
        }

        public IEnumerable<(PEquipPos Place, SysEquipVo Piece)> Dressed =>
            hero.Outfit.Where(place => hero.Goods.WornAt(place.pos) != null).Select(place => hero.Wearing(place.pos));
    }

    public static void On(World _, Shelves shelves)
    {
        foreach (var (item, price) in (ReadOnlySpan<(uint, uint)>)[(113758, 8), (100246, 40), (100245, 120), (100247, 25), (100156, 6), (100176, 6), (100216, 6),
            (100254, 10), (100255, 10), (100256, 10), (100257, 10)])
            shelves.Sell(item, price);
    }

    public static void On(Hero hero, NewVeteran _) => hero.Give(
        Item(100002, 20), Item(113758, 120), Item(100246, 5), Item(100012, 200), Item(100013, 40), Item(100016, 4), Item(100247, 30), Item(100095, 3), Item(100245));
}
