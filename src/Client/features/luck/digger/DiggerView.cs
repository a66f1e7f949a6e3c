/*
 * Shows the goods of a dig in a ring of slots and lets a light run to the one at Mode.pos. Opening
 * the window, or an UPDATE_DIGGEREWARD while it is open, leads to Spin, which fills the slots from
 * the model and starts the coroutine Run. Run passes time to a RunningLight until it rests and
 * then closes the window after a short pause. Closing sends Request67_4.
 */
using System.Collections;

namespace com.game.module.Digger;

/// <summary>The wheel that shows what a dig has brought. However it closes, the find is taken.</summary>
public sealed partial class DiggerView : WindowView<DiggerView>
{
    public const int Slots = 18;
    private const float SecondsAtRest = 0.8f;

    [Child] private Button btn_get;
    [Child("toggle/toggle")] private Toggle tog_skip;
    [Child("content/grid/item{0}", Slots)] private ItemContainer[] goodsList;

    public override string url => "UI/Wabao/DiggerView.assetbundle";

    private static DiggerModle Mode => DiggerModle.Instance;

    /// <summary>A slot with the name of its goods below it.</summary>
    internal static void ShowNamed(ItemContainer slot, uint goodsId, uint count)
    {
        GoodsConst.GetNameColor(goodsId, out var name, out string color);
        slot.Show(goodsId, count);
        slot.Object.Get<Label>("name")!.Text = $"{color}{name}[-]";
    }

    protected override void Init()
    {
        btn_get.onClick = _ => CloseView();
        tog_skip.OnChange.Add(() => Mode.isSkip = tog_skip.Value);
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, Spin, DiggerModle.UPDATE_DIGGEREWARD);

    protected override void HandleAfterOpenView() => Spin();

    protected override void HandleBeforeCloseView() => Mode.Request67_4();

    private void Spin()
    {
        foreach (var (i, slot) in goodsList.Index())
        {
            var entry = Mode.listDiggerResult.ElementAtOrDefault(i);
            if (entry != null) ShowNamed(slot, FaceOf(entry), entry.num);
        }
        // A close still waiting from an earlier run would shut the window in the middle of the new
        // one.
        WhileOpen.Stop(CloseView);
        // The goal is capped at 17: the light visits 0 to 17, so with a goal of 18 it would never
        // rest and the window would not close by itself.
        WhileOpen.Run(Run(new(Slots, Math.Min(Mode.pos, Slots - 1))));
    }

    /// <summary>A boss looks as the entry says, anything else that is no item as its kind.</summary>
    private static uint FaceOf(PDiggerTreasure entry) =>
        (DiggerType)entry.type is DiggerType.BossMin or DiggerType.BossMax ? entry.id : DiggerModle.FaceOf((DiggerType)entry.type, entry.id);

    private IEnumerator Run(RunningLight light)
    {
        while (!light.IsAtRest)
        {
            light.Pass(Clock.Delta);
            // Lit is -1 until the first step, so the ring starts out dark.
            for (var i = 0; i < Slots; i++) goodsList[i].FindChild("light")!.SetActive(i == light.Lit);
            yield return null;
        }
        WhileOpen.After(SecondsAtRest, CloseView);
    }
}
