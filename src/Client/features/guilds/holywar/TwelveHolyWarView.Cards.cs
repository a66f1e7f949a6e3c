/*
 * Runs the twelve cards of the window, from the open prizes to the single draws. ShowBoard lays
 * them out from the server's log of draws; while that log is empty the begin button turns them
 * down, gathers them on a pile and deals them back. A click on a card's back marks it as awaited
 * and asks the server, and TurnOver reveals it when the reply comes. The dictionary openCardDic
 * links those two steps, and a copy of the prize icon then flies to the bag.
 */
using System.Collections;
using System.Numerics;

namespace com.game.module.HolyWar;

// The board: the prizes lie open, are turned and shuffled, and are then drawn one by one.
public sealed partial class TwelveHolyWarView
{
    private const float
        FirstWait = 0.12f,
        Hurry = 0.01f,
        CardFlight = 0.1f,
        BeforeDealing = 1.8f,
        FlightToBag = 1;
    private const string DrawSound = "3014";

    private static readonly Vector3 Pile = new(0, -156, 0), InTheBag = new(0.4f, 0.4f, 0);

    /// <summary>By a card's number: false while its draw is awaited, true once it is turned over.</summary>
    private readonly Dictionary<int, bool> openCardDic = [];

    [Child("left/Grid/{0}", 12, From = 1)] private SceneObject[] cards;
    [Child("left/btn_begin")] private Button btn_begin;
    [Child("left/btn_begin/hhhd")] private SceneObject hhhd;
    [Child("left/count")] private Label lab_selfCount;
    [Child] private SceneObject cloneParent;

    private static FlipCard SidesOf(SceneObject card) => new(card.Find("Beimian")!, card.Find("kapai")!);
    private static ItemContainer SlotOf(SceneObject card) => card.Get<ItemContainer>("kapai/item")!;

    private void InitCards()
    {
        foreach (var card in cards)
        {
            card.Get<Button>("Beimian")!.onClick = CardsOnClick;
            SidesOf(card).Lay(faceUp: true);
        }
        lab_selfCount.Object.SetActive(false);
        btn_begin.onClick = _ =>
        {
            // The button goes first, so that it cannot be pressed again while the cards are moving
            // and their places are being read.
            ShowAsBegun(true);
            WhileOpen.Run(playStartAnimation());
        };
    }

    private void ShowAsBegun(bool hasBegun)
    {
        btn_begin.SetActive(!hasBegun);
        lab_selfCount.Object.SetActive(hasBegun);
    }

    private void ShowBoard(HolyWarDrawInfoMsg_129_4 board)
    {
        // Only a logged draw counts as begun. After a shuffle without a draw, the next board
        // message shows the open prizes and the button again.
        ShowAsBegun(board.log.Count > 0);
        if (board.log.Count == 0)
        {
            openCardDic.Clear();
            // Pairs card and prize by position and stops at the shorter of the two, so a short
            // list leaves the remaining cards untouched.
            foreach (var (card, prize) in cards.Zip(board.list))
            {
                SidesOf(card).Lay(faceUp: true);
                SlotOf(card).Show(prize.key, prize.val);
            }
            return;
        }
        foreach (var (index, card) in cards.Index())
        {
            // Positions in the log count from 1 and the array from 0, so cards[4] looks for the
            // draw with pos 5.
            var draw = board.log.Find(draw => draw.pos == index + 1);
            SidesOf(card).Lay(faceUp: draw != null);
            if (draw != null) SlotOf(card).Show(draw.goodsId, draw.num);
        }
    }

    private void CardsOnClick(SceneObject back)
    {
        // The card objects are named 1 to 12, as their child path says, so the name of the back's
        // parent is the number to send.
        var number = int.Parse(back.Parent!.Name);
        // Stops only for a card already turned over. One still awaited is false and passes, so
        // clicking it again repeats the request.
        if (openCardDic.GetValueOrDefault(number)) return;
        openCardDic[number] = false;
        Control.RequestHolyWarDrawMsg((byte)number);
    }

    private void TurnOver(List<PHolyWarDraw> draws)
    {
        // Turns only cards that were clicked and are still awaited, so a draw reported twice
        // neither flips nor plays its sound a second time.
        foreach (var draw in draws.Where(draw => openCardDic.TryGetValue(draw.pos, out var isOpen) && !isOpen))
        {
            openCardDic[draw.pos] = true;
            playCardOpenOrCloseAnim(cards[draw.pos - 1], true, draw);
            SoundMgr.Instance.PlayUIAudio(DrawSound);
        }
    }

    private void playCardOpenOrCloseAnim(SceneObject card, bool isOpen, PHolyWarDraw? draw)
    {
        // The slot is filled before the turn because the icon copied halfway through is taken from
        // it. With no draw, as when turning down, it keeps its content.
        if (draw != null) SlotOf(card).Show(draw.goodsId, draw.num);
        SidesOf(card).Turn(isOpen, halfway: isOpen ? () => moveItemToBag(card.Find("kapai/item/icon")!, card.Transform.Position) : null);
    }

    private void moveItemToBag(SceneObject icon, Vector3 from)
    {
        // Without a bag button to aim at, the card still turns and only the flight is left out.
        if (MainTopRightView.Existing?.btnBeibao is not { } bag) return;
        var flying = SceneObject.Copy(icon, cloneParent);
        flying.Transform.LocalScale = Vector3.One;
        flying.Transform.Position = from;
        Tweens.Scale(flying, InTheBag, FlightToBag).IgnoreTimeScale();
        // The bag's position is converted into the local space of cloneParent, since the tween
        // moves locally, and its depth is flattened to 0. Shrinking and moving both last one
        // second, so the copy is destroyed just as both end.
        Tweens.MoveLocal(flying, cloneParent.Transform.InversePoint(bag.Transform.Position) with { Z = 0 }, FlightToBag).IgnoreTimeScale().Then(flying.Destroy);
    }

    private IEnumerator playStartAnimation()
    {
        // The places must be noted before the first tween starts, because the dealing at the end
        // sends each card back to them.
        var homes = Array.ConvertAll(cards, static card => card.Transform.LocalPosition);
        foreach (var card in cards) playCardOpenOrCloseAnim(card, isOpen: false, draw: null);
        yield return null;
        WhileOpen.Run(playCardsAnimation(static _ => Pile));
        // The pause has to outlast the gathering, which runs on its own: the twelve waits add up
        // to 0.78 seconds and the last flight takes 0.1, so the pile rests for nearly a second.
        yield return Wait.Seconds(BeforeDealing);
        WhileOpen.Run(playCardsAnimation(index => homes[index]));
    }

    /// <summary>Sends the cards off one after the other, faster and faster.</summary>
    private IEnumerator playCardsAnimation(Func<int, Vector3> placeOf)
    {
        foreach (var (index, card) in cards.Index())
        {
            // The wait shrinks from 0.12 seconds for the first card to 0.01 for the twelfth. A
            // thirteenth card would bring it to zero.
            yield return Wait.Seconds(FirstWait - index * Hurry);
            Tweens.MoveLocal(card, placeOf(index), CardFlight);
        }
    }
}
