/*
 * Runs the form that the world and guild tabs share, where togGuild decides the kind of packet and
 * the highest count. InitForm has to run before a tab is shown, because UpdateInputMax writes to
 * the shares field it creates. A press on send goes through Objection, which returns the first
 * complaint and may correct a number; when it returns null, the player is asked to confirm.
 * Sending fixes the values for that question, and its callback sends them.
 */
namespace com.game.module.RedPackets;

// The form: so many diamonds, in so many shares, with a blessing or a key.
public sealed partial class RedPacketView
{
    public const int
        moneyInputMaxDef = 10000,
        moneyInputMinDef = 10,
        moneyDef = 100,
        countInputMaxDef = 50,
        countInputMinDef = 5,
        countDef = 5;
    private const int MoneyStride = 50, CountStride = 5, LongestKey = 10, LongestBlessing = 30;

    [Child("left/sendRedPacket")] private SceneObject sendRedPacketGo;
    [Child("left/sendRedPacket/packtype")] private Toggle togPackType;
    [Child("left/sendRedPacket/txt3")] private Label txt3;
    [Child("left/sendRedPacket/desc1")] private Label txtCountDesc;
    [Child("left/sendRedPacket/totalMoney")] private TextInput iptTotalMoney;
    [Child("left/sendRedPacket/count")] private TextInput iptCount;
    [Child("left/sendRedPacket/content")] private TextInput iptWords;
    [Child("left/sendRedPacket/btn_decrease_count")] private Button btnDecreaseCount;
    [Child("left/sendRedPacket/btn_increase_count")] private Button btnIncreaseCount;
    [Child("left/sendRedPacket/btn_decrease_money")] private Button btnDecreaseMoney;
    [Child("left/sendRedPacket/btn_increase_money")] private Button btnIncreaseMoney;
    [Child("left/sendRedPacket/btn_send")] private Button btnSend;

    private StepField total = null!, shares = null!;

    /// <summary>
    /// For the guild both bounds are 5, so 5 is the one count that passes; for the world it may be
    /// 5 to 50.
    /// </summary>
    private int countInputMax => togGuild.Value ? countInputMinDef : countInputMaxDef;
    private bool isKeyPack => togPackType.Value;

    /// <summary>Who types nothing sends the blessing that the field suggests.</summary>
    private string Words => iptWords.Text == "" ? iptWords.Caption : iptWords.Text;

    private void InitForm()
    {
        total = new(iptTotalMoney) { Value = moneyDef };
        shares = new(iptCount) { Value = countDef };
        // Steps stop at the bound: 9980 goes up to 10000, not 10030, and 40 goes down to 10. An
        // empty field counts as 0, so one step up gives 50.
        total.StepBy(MoneyStride, btnDecreaseMoney, static () => moneyInputMinDef, btnIncreaseMoney, static () => moneyInputMaxDef);
        // The upper bound is a function, read at each press, because it changes with the tab.
        shares.StepBy(CountStride, btnDecreaseCount, static () => countInputMinDef, btnIncreaseCount, () => countInputMax);
        togPackType.OnChange.Add(ShowKindOfWords);
        btnSend.onClick = _ => onBtnSendClick();
        // Called once by hand, as OnChange has not yet run and the label, length and caption would
        // be unset.
        ShowKindOfWords();
    }

    private void ShowKindOfWords()
    {
        (txt3.Text, iptWords.MaxLength, iptWords.Caption) = isKeyPack
            ? (Word("RedPacketView_2700"), LongestKey, Word("RedPacketView_2800"))
            : (Word("RedPacketView_2600"), LongestBlessing, Word("RedPacketView_100"));
        // A key and a blessing have different limits and meanings, so the text of one is not
        // carried over to the other.
        iptWords.Text = "";
    }

    private void UpdateInputMax()
    {
        var rule = togGuild.Value ? Word("RedPacketView_1400", countInputMinDef, 1) : Word("RedPacketView_1500", countInputMinDef, countInputMaxDef);
        txtCountDesc.Text = $"[4e321e]{rule}[-]";
        // Back to 5, which is valid on both tabs; a world count of 30 would be too high for the
        // guild.
        shares.Value = countDef;
    }

    private void onBtnSendClick()
    {
        // Sending() runs now, while the question is put, and not when it is answered.
        if (Objection() is { } objection) MessageManager.Show(objection);
        else WhileOpen.Ask(Word("RedPacketView_2500", total.Value), Sending(), tick: ConfirmCommands.RedPacket);
    }

    /// <summary>What is wrong with the form. A number that is out of bounds is put right, so that a second press may pass.</summary>
    private string? Objection()
    {
        // Both numbers must be whole numbers before any bound is compared; Value is null for an
        // empty or unreadable field.
        if (shares.Value is not { } count) return Word("RedPacketView_1700");
        if (total.Value is not { } money) return Word("RedPacketView_1800");
        // Has to look at the typed text and not at Words, which would offer the caption as the
        // key.
        if (isKeyPack && string.IsNullOrWhiteSpace(iptWords.Text)) return Word("RedPacketView_2900");
        if (ChatFilterUtil.isAdvertisement(Words)) return Word("RedPacketView_3000");
        // The assignment corrects the field and also supplies the number for the message.
        if (count < countInputMinDef) return Word("RedPacketView_1900", shares.Value = countInputMinDef);
        if (count > countInputMax) return Word("RedPacketView_2000", shares.Value = countInputMax);
        if (money > moneyInputMaxDef) return Word("RedPacketView_2100", total.Value = moneyInputMaxDef);
        // Each share needs at least one diamond, so the floor is the larger of 10 and the count.
        // Being short of RedPacketMoney is reported without changing the field.
        if (money >= Math.Max(moneyInputMinDef, count)) return money > Mode.RedPacketMoney ? Word("RedPacketView_2400") : null;
        // With 50 shares and 20 diamonds the total becomes 50, and the message is about the
        // shares; with 5 shares and 3 diamonds it becomes 10, and the message names the minimum.
        total.Value = Math.Max(moneyInputMinDef, count);
        return count >= moneyInputMinDef ? Word("RedPacketView_2200") : Word("RedPacketView_2300", moneyInputMinDef);
    }

    /// <summary>What is sent is what the question named.</summary>
    private ClickCallback Sending()
    {
        var kind = togGuild.Value ? RedPacketType.Guild : RedPacketType.World;
        // Relies on Objection having returned null: both values are then present, and a count of
        // at most 50 fits into a byte.
        var money = (uint)total.Value!;
        var count = (byte)shares.Value!;
        var (words, isKey) = (ChatView.FilterContent(Words.ReplaceLineEndings("")), isKeyPack);
        return () => Control.request2((byte)kind, money, count, words, isKey ? (byte)1 : (byte)0);
    }
}
