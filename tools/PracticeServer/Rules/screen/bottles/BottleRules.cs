using com.game.module.Bottles;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Two bottles, filled from potions. The client sips from them and says how much it took.</summary>
public static class BottleRules
{
    public const ulong Capacity = 3000;

    private static readonly Refusal Full = new(511);

    private const byte ForHealth = 1, ForMana = 2;

    /// <summary>In percents of a full bar.</summary>
    public sealed class Bottles
    {
        public ulong Health = 300, Mana = 300;
    }

    public static void On(World _, Shelves shelves)
    {
        foreach (var (potion, price) in (ReadOnlySpan<(uint, uint)>)[(HpMpFlowMode.hpgoods1, 1),
            (HpMpFlowMode.hpgoods2, 4), (HpMpFlowMode.mpgoods1, 1), (HpMpFlowMode.mpgoods2, 4)])
            shelves.Sell(potion, price, Shelves.Supplies);
    }

    public static void On(Hero hero, NewVeteran _)
    {
        hero.Record<Bottles>().Health = 1800;
        hero.Record<Bottles>().Mana = 1200;
        hero.Give(Item(HpMpFlowMode.hpgoods1, 20), Item(HpMpFlowMode.mpgoods2, 5));
    }

    public static void On(Hero hero, Entered _) => Tell(hero);

    public static object? On(Hero hero, Request_5_3 request) =>
        Pour(hero, request.id, 1) is { } rest ? new GoodsUseMsg_5_3 { id = request.id, restCount = rest } : null;

    public static object? On(Hero hero, Request_5_4 request) =>
        Pour(hero, request.id, request.count) is { } rest ? new GoodsBatchUseMsg_5_4 { id = request.id, restCount = rest } : null;

    public static object On(Hero hero, Request_3_63 request)
    {
        foreach (var sip in request.list)
        {
            ref var held = ref Contents(hero, isHealth: sip.key == ForHealth);
            var taken = Math.Min(held, sip.val);
            held -= taken;
            if (sip.key == ForHealth) hero.Heal(hero.Health * taken / 100, reporter: hero);
        }
        return new RoleUseBottleMsg_3_63();
    }

    /// <summary>The bag offers a whole stack at once; what the bottle has no room for stays there.</summary>
    /// <returns>What is left of the stack; nothing for goods that are not poured.</returns>
    private static ushort? Pour(Hero hero, uint stackId, int count)
    {
        var stack = hero.Goods.Carried(stackId);
        if (stack.goodsId is < HpMpFlowMode.hpgoods1 or > HpMpFlowMode.mpgoods2) return null;
        ref var held = ref Contents(hero, isHealth: stack.goodsId <= HpMpFlowMode.hpgoods2);
        Need(count > 0 && count <= stack.count, No.Goods);
        Need(held < Capacity, Full);
        var each = Numbers(Row<SysItemVo>(stack.goodsId).value)[0];
        var poured = HpMpFlowMode.PotionsToPour(count, Capacity - held, each);
        held = Math.Min(Capacity, held + (ulong)poured * each);
        hero.Goods.Use(stack, poured);
        Tell(hero);
        return stack.count;
    }

    private static ref ulong Contents(Hero hero, bool isHealth) => ref isHealth ? ref hero.Record<Bottles>().Health : ref hero.Record<Bottles>().Mana;

    /// <summary>Not while the client drinks: it is ahead of what it has reported.</summary>
    private static void Tell(Hero hero) => hero.Send(new RoleBottleInfoMsg_3_62
    {
        list = [new() { type = ForHealth, n = Contents(hero, true), sum = Capacity }, new() { type = ForMana, n = Contents(hero, false), sum = Capacity }],
    });
}
