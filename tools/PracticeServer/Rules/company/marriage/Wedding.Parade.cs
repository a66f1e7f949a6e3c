using com.game.module.marry;

namespace Lanternvale.PracticeServer.Rules;

// The parade of the grandest wedding.
public sealed partial class Wedding
{
    public const byte SweetsInParade = 3;
    private const byte Grandest = 3, Waits = 0, Rolls = 1, Over = 2;

    /// <summary>What the float takes from one point of its route to the next.</summary>
    private const int SecondsAPoint = 6;

    private byte _parade = Over;
    private Hero? _asksAlong;
    private uint _setOff;

    private static int SecondsOfParade => (Rows<SysLoveCarVo>().Count() - 1) * SecondsAPoint;

    public void AskAlong(Hero hero)
    {
        Need(_parade == Waits, No.NotNow);
        Need(Couple.All(one => one.Place == Arbour), NotBoth);
        var other = OtherOf(_asksAlong = hero);
        other.Send(new MarryRecvCruiseMsg_61_42());
        if (other.IsInvented) After(ProposalRules.Thinks, () => other.Try(new Request_61_43 { isAgree = true }));
    }

    public void AnswerAlong(Hero hero, bool agrees)
    {
        Need(_parade == Waits && _asksAlong == OtherOf(hero), ProposalRules.NobodyAsked);
        _asksAlong = null;
        OtherOf(hero).Send(new MarryAnswerCruiseResultMsg_61_47 { isAgree = agrees });
        if (!agrees) return;
        _parade = Rolls;
        _setOff = world.Clock.Now;
        foreach (var visitor in Arbour.Visitors) ShowParade(visitor);
        After(SecondsOfParade, EndParade);
    }

    public void ThrowSweets(Hero hero)
    {
        Need(_parade == Rolls && SpentBy(hero).SweetsInParade < SweetsInParade, No.TimesLeft);
        SpentBy(hero).SweetsInParade++;
        TellSweets(hero);
        Cheer(20);
    }

    public void ThrowFlowers(Hero hero, ushort count, string words)
    {
        Need(_parade == Rolls && count > 0, No.NotNow);
        hero.Pay(Diamonds(count * MarryMode.DiamondsAFlower));
        Arbour.Tell(new MarryThrowBallEffectMsg_61_49());
        Cheer(count * 5u);
        a.GrowCloser(b, count);
        foreach (var one in Couple.Where(one => one != hero)) hero.Whisper(one, words);
    }

    public void Dismiss(Hero hero)
    {
        if (_parade != Over) hero.Send(new MarryCruiseStateMsg_61_40 { state = Over });
    }

    private void OfferParade()
    {
        _parade = Waits;
        foreach (var visitor in Arbour.Visitors) ShowParade(visitor);
        if (a.IsInvented) a.Try(new Request_61_41());
    }

    private void ShowParade(Hero hero)
    {
        if (_parade == Waits && IsOf(hero)) hero.Send(new MarryCruiseStateMsg_61_40 { state = Waits, remainTime = (ushort)SecondsLeft });
        if (_parade != Rolls) return;
        hero.Send(new MarryCruiseInfoMsg_61_48 { roles = [a.Portrait(), b.Portrait()], pos = (byte)(1 + (world.Clock.Now - _setOff) / SecondsAPoint) });
        hero.Send(new MarryCruiseStateMsg_61_40 { state = Rolls, remainTime = (ushort)world.Clock.Until(_setOff + SecondsOfParade) });
        TellSweets(hero);
    }

    private void TellSweets(Hero hero) => hero.Send(new MarryCruiseCandyRemainMsg_61_44 { remainTimes = (byte)(SweetsInParade - SpentBy(hero).SweetsInParade) });

    private void EndParade()
    {
        foreach (var visitor in Arbour.Visitors) Dismiss(visitor);
        if (_parade == Rolls)
            foreach (var one in Couple.Where(one => one.Place == Arbour)) Arbour.Tell(new MapRoleEnterMsg_4_4 { roles = [one.Portrait()] }, except: one);
        _parade = Over;
    }
}
