namespace Lanternvale.PracticeServer.Rules;

/// <summary>Equipment that is shown in the chat, and praised.</summary>
public static class ShowingRules
{
    public static readonly Refusal Praised = new(1053), Gone = new(1054);

    public static object On(Hero hero, Request_10_50 request)
    {
        var audience = hero.Audience(request.chatType);
        var piece = hero.Goods.Find(request.id) ?? throw No.SuchThing;
        return hero.TellOthers(audience, hero.Sign(new ChatShowMsg_10_50
        {
            chatType = request.chatType, id = piece.id, goodsId = piece.goodsId, fightPoint = (uint)hero.Power, transLvl = piece.equip.FirstOrDefault()?.transLvl ?? 0,
        }));
    }

    /// <summary>What is worn comes with its place on the body.</summary>
    public static object On(Hero hero, Request_10_51 request)
    {
        var owner = hero.World.Find(request.roleId) ?? throw Gone;
        var piece = owner.Goods.Find(request.id) ?? throw Gone;
        var places = owner.Record<PlaceRules.Places>().All.FindAll(place => place.pos == piece.pos && owner.Goods.Worn.Contains(piece));
        return new ChatGetShowMsg_10_51 { goodsInfo = [piece], equipList = places };
    }

    /// <summary>A piece that is up for auction is asked for by its lot.</summary>
    public static object On(Hero hero, Request_10_56 request)
    {
        var piece = AuctionHouse.Of(hero.World).Lots.Find(lot => lot.Id == request.id)?.Goods ?? throw Gone;
        return new ChatGetAuctionHouseShowMsg_10_56 { goodsId = piece.goodsId, appraiseAttr = piece.equip.FirstOrDefault()?.appraiseAttr ?? [] };
    }

    public static object On(Hero hero, Request_10_52 request)
    {
        var owner = hero.World.Find(request.roleId) ?? throw No.SuchPerson;
        var piece = owner.Goods.Find(request.id) ?? throw Gone;
        var today = hero.Daily($"praise.{owner.Id}.{piece.id}", 1);
        Need(today.Left > 0, Praised);
        today.Use();
        owner.Send(new ChatUpdatePraiseMsg_10_53 { type = request.type, id = piece.id, praise = ++piece.praise });
        return new ChatPraiseMsg_10_52 { type = request.type, id = request.id };
    }
}
