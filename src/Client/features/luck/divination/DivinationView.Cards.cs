/*
 * Lays out the twelve cards and moves them through a round. showAllCardItem lays them as the model
 * tells; onClickBtnStart turns them over, gathers them on a pile and deals them back to their
 * places. A click on a back then goes through CardsOnClick to the server, and the answer comes
 * back by way of the model to openOneCard, which turns the card and lets a copy of its icon fly to
 * the bag. Places count from 1, the arrays from 0.
 */
using System.Collections;
using System.Numerics;

namespace com.game.module.Divination;

// The twelve cards: shown, gathered, dealt again and turned.
public sealed partial class DivinationView
{
    /// <summary>
    /// UntilDealing has to outlast the gathering: the twelve waits in playCardsAnimation, from 0.12
    /// s down to 0.01 s, add up to 0.78 s, and the last slide takes 0.1 s more.
    /// </summary>
    private const float FaceScale = 0.8f, Slide = 0.1f, UntilDealing = 1.8f, FlightToBag = 0.8f;
    private static readonly Vector3 Pile = new(0, -240, 0);

    [Child("scrollview/cards/{0}", DivinationMode.Cards, From = 1)] private SceneObject[] cards;
    [Child] private SceneObject cloneParent;

    private FlipCard[] flips = [];
    private Vector3[] list_cardItemPos = [];

    private void InitCards()
    {
        flips = Array.ConvertAll(cards, static card => new FlipCard(card.Find("Beimian")!, card.Find("item")!, FaceScale));
        foreach (var (i, card) in cards.Index()) card.Get<Button>("Beimian")!.onClick = _ => CardsOnClick((byte)(i + 1));
    }

    private void showAllCardItem()
    {
        labl_count.Text = $"{Mode.refreshCount}";
        // Before the first pick no card has a place, so they are shown in shuffled order.
        // Afterwards index i shows what was turned at place i + 1, or its back if nothing was.
        var shown = Mode.hadDrawCount == 0 ? Mode.GetShowlistItems() : null;
        for (var i = 0; i < cards.Length; i++)
        {
            var card = shown != null ? shown.ElementAtOrDefault(i) : Mode.list_items.Find(turned => turned.pos == i + 1);
            flips[i].Lay(faceUp: card is { goodsId: not 0 });
            if (card is { goodsId: not 0 }) setCardItem(cards[i], card.goodsId, card.num);
        }
    }

    private static ItemContainer setCardItem(SceneObject card, uint goodsId, uint num)
    {
        var (slot, (name, color)) = (card.Get<ItemContainer>("item")!, Named(goodsId));
        slot.Show(goodsId, goodsId == DivinationMode.PotCard ? 0 : num);
        slot.setEffect(goodsId == GoodsConst.BIND_DIAM_GOODSID ? "30054" : null);
        slot.Object.Get<Label>("itemName")!.Text = $"{color}{name}[-]";
        return slot;
    }

    private void onClickBtnStart()
    {
        // A new level may break off the dealing: then they lie on a heap.
        if (list_cardItemPos is []) list_cardItemPos = Array.ConvertAll(cards, static card => card.Transform.LocalPosition);
        WhileOpen.Stop(btn_flash); // it may still rest, and would wake among the cards
        // From here on updateDiam takes the table as one to pick from, although no card has been
        // turned yet.
        isPlayStartAnima = true;
        btn_start.isEnabled = false;
        btn_flash.isEnabled = false;
        foreach (var card in flips) card.Turn(faceUp: false);
        WhileOpen.After(0, () => WhileOpen.Run(playCardsAnimation(toPile: true)));
        WhileOpen.After(UntilDealing, () =>
        {
            WhileOpen.Run(playCardsAnimation(toPile: false));
            updateDiam();
        });
    }

    /// <summary>One card after the other, and ever faster.</summary>
    private IEnumerator playCardsAnimation(bool toPile)
    {
        foreach (var (i, card) in cards.Index())
        {
            for (var due = Clock.Time + 0.12 - 0.01 * i; Clock.Time < due;) yield return null;
            Tweens.MoveLocal(card, toPile ? Pile : list_cardItemPos[i], Slide);
        }
    }

    private void CardsOnClick(byte pos)
    {
        if (WhileOpen.IsAsking) return; // one card at a time: the next may have its price
        // With two free picks, counts 0 and 1 go out at once; from 2 on the price is put to the
        // player first.
        if (Mode.hadDrawCount < DivinationMode.FreePicks) Pick();
        else WhileOpen.Choose(Word("DivinationView_1300", NextPrice), Pick, tick: "DIVINATION_PICK");

        void Pick()
        {
            // Tested when the pick is sent and not at the click, since the question about the
            // price may have stood open in between.
            if (!Mode.list_openPos.Contains(pos)) Control.request_79_2(pos);
        }
    }

    private void openOneCard(byte pos, uint goodsId, uint num)
    {
        // Place 0 gives index -1 and place 13 gives 12; neither finds a card, and nothing is
        // turned.
        if (cards.ElementAtOrDefault(pos - 1) is not { } card) return;
        flips[pos - 1].Lay(faceUp: true); // a slot is filled while it is awake
        var slot = setCardItem(card, goodsId, num);
        // Turn first lays the back up again, so the face just filled stays hidden until halfway,
        // 0.15 s later, when the icon takes off.
        flips[pos - 1].Turn(faceUp: true, halfway: () => FlyToBag(slot.FindChild("icon")!));
        SoundMgr.Instance.PlayUIAudio(SoundId.Sound_CopyAwardCard);
    }

    private void FlyToBag(SceneObject icon)
    {
        if (MainTopRightView.Instance.btnBeibao is not { } bag) return;
        var copy = SceneObject.Copy(icon, cloneParent);
        copy.Transform.Position = icon.Transform.Position;
        copy.Transform.LocalScale = Vector3.One;
        Tweens.Scale(copy, new Vector3(0.4f, 0.4f, 1), FlightToBag);
        // MoveLocal counts in the space of cloneParent, so the bag's world position is converted
        // first. The copy is destroyed on arrival, while the icon on the card stays.
        Tweens.MoveLocal(copy, cloneParent.Transform.InversePoint(bag.Transform.Position) with { Z = 0 }, FlightToBag).Then(copy.Destroy);
    }
}
