namespace com.game.module.LuckDraw;

// The two buttons with their prices, the free draw and the tickets.
public sealed partial class LuckDrawView
{
    /// <summary>The keys of what the button for one draw says. "Spent" is after the day's last free draw.</summary>
    private sealed record Captions(string Free, string Waiting, string? WaitingWithTicket = null, string? Spent = null, string? SpentWithTicket = null)
    {
        public string For(DrawPool pool) => pool.IsFree ? Free
            : (pool.FreeTimes == 0 ? pool.Once.Tickets > 0 ? SpentWithTicket : Spent : pool.Once.Tickets > 0 ? WaitingWithTicket : null) ?? Waiting;
    }

    private static readonly Captions
        EquipCaptions = new("LuckDrawView_2500", "LuckDrawView_1900", "LuckDrawView_2000"),
        ElfCaptions = new("LuckDrawView_2900", "LuckDrawView_2800", "LuckDrawView_2700", "LuckDrawView_3600", "LuckDrawView_3000"),
        ElfCaptionsAfterDraw = new("LuckDrawView_5000", "LuckDrawView_4900", "LuckDrawView_4800", "LuckDrawView_5200", "LuckDrawView_5100"),
        ImpressCaptions = new("LuckDrawView_3900", "LuckDrawView_3700");

    [Child("right/freetime")] private Label freetime;
    [Child("right/mustget")] private Label mustget;
    [Child("right/btn_one/onePrice")] private Label onePrice;
    [Child("right/btn_ten/tenPrice")] private Label tenPrice;
    [Child("right/btn_ten/specialPrice")] private Label specialPrice;
    [Child] private Label zhenbaoquan;

    private void AutoUpdateCDTime()
    {
        freetime.Object.SetActive(Pool != null);
        specialPrice.ShowSpecialPrice(currentType == CurrentType.Equip);
        mustget.Text = specialPrice.Object.ActiveSelf
            ? Word("LuckDrawView_1400", TimeUtil.GetTimeHhmmss(Deadline.At(Mode.specialPriceCd).SecondsLeft))
            : Texts.Promise is { } promise ? Word(promise) : "";
        if (Pool is { } pool) ShowPrices(pool, Texts.Captions!);
        else
        {
            onePrice.ShowDiamonds(Mode.DiamondNeedForDownOnce);
            tenPrice.ShowDiamonds(Mode.DiamondNeedForDownTen);
            btn_one.label!.Text = Word("LuckDrawView_4000");
        }
    }

    private void updateZhenbaoQuan()
    {
        zhenbaoquan.Object.SetActive(Pool is { Once.Ticket: not 0 });
        if (Pool is not { Once.Ticket: not 0 } pool) return;
        zhenbaoquan.Text = $"{Held(pool.Once)}\n{Held(pool.Ten)}";
        ShowPrices(pool, pool == DrawPool.Elf ? ElfCaptionsAfterDraw : EquipCaptions);

        static string Held(PaidDraw draw) => Word("LuckDrawView_1300", GoodsNames.Plain(draw.Ticket), draw.Tickets);
    }

    private void ShowPrices(DrawPool pool, Captions captions)
    {
        freetime.Text = pool.FreeLine();
        onePrice.ShowSingle(pool);
        tenPrice.ShowCost(pool.Ten);
        btn_one.label!.Text = Word(captions.For(pool));
    }
}
