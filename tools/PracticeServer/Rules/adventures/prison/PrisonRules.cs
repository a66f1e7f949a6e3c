using com.game.module.Prison;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>A warrant gives somebody enough to answer for to be locked up. It wears off in there.</summary>
public static class PrisonRules
{
    public static readonly Refusal Held = new(1201);
    public const uint LockUp = 40030;
    private const ushort Sentence = 260, WearsOff = 10;

    public sealed class Charge
    {
        public ushort Evil;
    }

    private sealed class Sitting
    {
        public Alarm? Time;
    }

    public static void On(World _, Shelves shelves) => shelves.Sell(PrisonControl.Warrant, 50, Shelves.Supplies);

    public static void On(Hero hero, PRoleAttr sheet) => sheet.evil = hero.Record<Charge>().Evil;

    public static object On(Hero hero, Request_3_12 request)
    {
        var wanted = hero.World.Find(request.name) // a warrant has no room for the cast's whole names
            ?? hero.World.Cast.FirstOrDefault(one => one.Name.StartsWith(request.name + " ", StringComparison.OrdinalIgnoreCase)) ?? throw No.SuchPerson;
        Need(!IsHeld(wanted) && wanted.Place?.Map != LockUp, No.NotNow);
        hero.Pay(Item(PrisonControl.Warrant));
        if (wanted.IsInvented) hero.Clock.After(WorldClock.Minute, () => { if (wanted.Place?.Map == LockUp) wanted.SendBack(); });
        else SetEvil(wanted, Sentence);
        if (wanted.IsInvented || wanted.IsOnline && Contest.MayCall(wanted)) wanted.SendTo(new Spot(LockUp));
        return new RolePrisonWantedMsg_3_12();
    }

    /// <summary>Nobody travels from here, and nobody is fetched, be it to a duel or by friends.</summary>
    public static bool Keeps(Hero hero) => hero.Place?.Map == LockUp && IsHeld(hero);

    /// <summary>The reply to leaving has no room for a refusal.</summary>
    public static bool Holds(Hero hero)
    {
        if (!Keeps(hero)) return false;
        hero.Send(new ChatCustomErrorMsg_10_40 { text = Row<SysErrorCodeVo>(Held.Code).desc });
        return true;
    }

    /// <summary>Signing in anew is no way out. Who is in the middle of something is awaited at its end.</summary>
    public static void On(Hero hero, Arrived arrived)
    {
        hero.Note<Sitting>().Time?.Cancel();
        if (arrived.Place.Map != LockUp && IsHeld(hero)) hero.After(1, () => { if (Contest.MayCall(hero)) hero.SendTo(new Spot(LockUp)); });
        else if (hero.Record<Charge>().Evil > 0) hero.Note<Sitting>().Time = hero.Every(10, () => WearOff(hero));
    }

    public static void On(Hero hero, Departed _) => hero.Note<Sitting>().Time?.Cancel();

    /// <summary>What is too little to be held for wears off outside, too. A new charge has to wait for the lock-up.</summary>
    private static void WearOff(Hero hero)
    {
        if (hero.Place?.Map != LockUp && IsHeld(hero)) return;
        SetEvil(hero, Math.Max(0, hero.Record<Charge>().Evil - WearsOff));
        if (hero.Record<Charge>().Evil == 0) hero.Note<Sitting>().Time?.Cancel();
    }

    private static bool IsHeld(Hero hero) => hero.Record<Charge>().Evil >= PrisonControl.HeldFrom;

    private static void SetEvil(Hero hero, int evil) => hero.Show(MapTypeConst.ROLE_EVIL, hero.Record<Charge>().Evil = (ushort)evil);
}
