using com.game.module.OffHook;
using com.game.module.Vip;

namespace Lanternvale.PracticeServer.Rules;

public sealed record VipRaised(byte Level) : Deed;

/// <summary>VIP experience, a point for each diamond paid for, and the one trial. <c>hero.Vip</c> is the level that counts now.</summary>
public static class VipRules
{
    public const int TrialSeconds = 600;

    public sealed class Patronage
    {
        /// <summary>Counted from the level's threshold, so that a stage need only set the level.</summary>
        public uint ExpInLevel;

        /// <summary>While a trial lends a higher one.</summary>
        public byte? OwnLevel;

        public long TrialEnds;
    }

    public static object On(Hero hero, Request_32_2 request)
    {
        Need(request.vip > 0, No.SuchThing);
        FirstGiftRules.GiveVipGift(hero, request.vip);
        return new VipGetRewardMsg_32_2 { vip = request.vip };
    }

    /// <summary>Asking again only tells what is left of it.</summary>
    public static object On(Hero hero, Request_32_3 _)
    {
        var patron = hero.Record<Patronage>();
        if (patron.TrialEnds == 0 && hero.Vip < VIPModel.TrialLevel)
        {
            patron.OwnLevel = hero.Vip;
            hero.Vip = VIPModel.TrialLevel;
            patron.TrialEnds = hero.Clock.Now + TrialSeconds;
            hero.After(TrialSeconds, () => EndTrial(hero));
        }
        hero.Did(new TookPart(UIGuideConst.UI_VIPSUP));
        return Trial(hero);
    }

    /// <summary>The device's clock may have been ahead when it began.</summary>
    public static void On(Hero hero, Came _)
    {
        var patron = hero.Record<Patronage>();
        patron.TrialEnds = Math.Min(patron.TrialEnds, hero.Clock.Now + TrialSeconds);
    }

    public static void On(Hero hero, Entered _)
    {
        if (Trial(hero) is { remianTime: > 0 } trial)
        {
            hero.Send(trial);
            hero.After(trial.remianTime, () => EndTrial(hero));
        }
        else EndTrial(hero);
    }

    public static void On(Hero hero, ToppedUp payment)
    {
        var patron = hero.Record<Patronage>();
        var before = OwnLevel(hero);
        var exp = Exp(hero) + payment.Diamonds;
        var reached = Rows<SysVipInfoVo>().Last(row => row.exp <= exp);
        patron.ExpInLevel = exp - (uint)reached.exp;
        if (patron.OwnLevel != null && reached.vip < VIPModel.TrialLevel) patron.OwnLevel = (byte)reached.vip;
        else
        {
            patron.OwnLevel = null;
            hero.Vip = (byte)reached.vip;
        }
        if (reached.vip > before) hero.Did(new VipRaised((byte)reached.vip));
    }

    /// <summary>Without what a trial lends.</summary>
    public static byte OwnLevel(Hero hero) => hero.Record<Patronage>().OwnLevel ?? hero.Vip;

    /// <summary>The experience of lessons, of the quarry and of the team's watch, raised by the level that counts now.</summary>
    public static long WithVipBonus(this Hero hero, long exp) =>
        exp * Numbers(Rows<SysVipDroitVo>().Last(right => right.type == OffHookMode.ExperienceRight && right.vip <= hero.Vip).value)[0] / 10_000;

    private static uint Exp(Hero hero) => (uint)Row<SysVipInfoVo>(OwnLevel(hero)).exp + hero.Record<Patronage>().ExpInLevel;

    [State]
    public static VipInfoMsg_32_1 Info(Hero hero) => new() { vip = OwnLevel(hero), exp = Exp(hero) };

    private static VipGetEnjoyMsg_32_3 Trial(Hero hero) =>
        new() { remianTime = hero.Record<Patronage>() is { OwnLevel: not null } patron ? (uint)Math.Max(0, patron.TrialEnds - hero.Clock.Now) : 0 };

    private static void EndTrial(Hero hero)
    {
        hero.Vip = OwnLevel(hero);
        hero.Record<Patronage>().OwnLevel = null;
    }
}
