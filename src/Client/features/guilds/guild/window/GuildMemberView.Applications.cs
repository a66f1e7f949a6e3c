/*
 * Runs the applications tab: the list of applicants, the level limit, the switch for automatic
 * admission, and two buttons that rest after use. ShowApplications copies GuildMode's settings and
 * list into the tab whenever the page is filled. A click on refresh or clear sends the request and
 * stores a deadline in GuildMode, and Update hands these deadlines to the RestingButtons, which
 * count down.
 */
namespace com.game.module.Guild;

// Everybody may look at the applications; only managers may answer them.
public sealed partial class GuildMemberView
{
    private const int RefreshSeconds = 6, ClearSeconds = 31;

    [Child("apply")] private SceneObject applyArea;
    [Child("apply/ScrolView/grid")] private RowList applicants;
    [Child("apply/tip")] private Label labLevelLimit;
    [Child("apply/auto")] private Toggle togAuto;
    [Child("apply/btn_refresh")] private Button btnRefreshApply;
    [Child("apply/btn_clear")] private Button btnClearApply;

    private RestingButton refresh = null!, clear = null!;

    public override void Update()
    {
        // The deadlines are kept in GuildMode and not here, so closing and reopening the page does
        // not cut a rest short.
        refresh.RestUntil(Mode.LastApplyRefreshTime);
        clear.RestUntil(Mode.LastApplyClearTime);
    }

    private void InitApplications()
    {
        refresh = new(btnRefreshApply, "GuildMemberView_800");
        clear = new(btnClearApply, "GuildMemberView_900");
        togAuto.onClick = _ =>
        {
            if (Mode.CheckPermission() && Mode.Own?.other is { } settings)
                Mode.ModifySetting(settings.lvlLimit, settings.autoAcceptStudent = (byte)(togAuto.Value ? 1 : 0));
        };
        btnRefreshApply.onClick = _ =>
        {
            if (!Manages("GuildMemberView_500")) return;
            Mode.VerifyGuildList();
            // Stores the deadline and shows the rest at once, without waiting for the next Update.
            refresh.RestUntil(Mode.LastApplyRefreshTime = Clock.Time + RefreshSeconds);
        };
        btnClearApply.onClick = _ =>
        {
            if (!Manages("GuildMemberView_600")) return;
            Mode.ClearVerifyList();
            clear.RestUntil(Mode.LastApplyClearTime = Clock.Time + ClearSeconds);
        };
    }

    private void ShowApplications()
    {
        if (Mode.Own?.other is { } settings)
        {
            labLevelLimit.Text = Word("GuildMemberView_700", settings.lvlLimit);
            togAuto.Value = settings.autoAcceptStudent == 1;
            togAuto.Enabled = Mode.CheckPermission();
        }
        // Until a list has arrived, the rows stay as they are.
        if (Mode.VerifyList is not { } waiting) return;
        applicants.Show(waiting, static (GuildApplyItem row, PGuildApplyMember applicant) => row.SetMemberInfo(applicant));
        applicants.ScrollToStartIfNew();
    }

    private static bool Manages(string notAllowedKey)
    {
        if (!Mode.CheckPermission()) MessageManager.Show(Word(notAllowedKey));
        return Mode.CheckPermission();
    }

    /// <summary>Counts the whole seconds behind its caption, and wakes when less than one is left.</summary>
    private sealed class RestingButton(Button button, string captionKey)
    {
        private int shown;

        public void RestUntil(double until)
        {
            // The cast drops the fraction, and the 0.001 keeps a whole number from showing in
            // full: 31 seconds give 30.999 and so 30, and 6 give 5. With 0.9 left the result is 0
            // and the button wakes. A deadline in the past gives 0 too.
            var left = Math.Max(0, (int)(until - Clock.Time - 0.001));
            // Caption and state are touched only when the number changes, which keeps a call on
            // each Update cheap. As shown starts at 0, a button that never rested keeps the
            // caption from its template.
            if (left == shown) return;
            shown = left;
            button.isEnabled = left == 0;
            button.label!.Text = left == 0 ? Word(captionKey) : $"{Word(captionKey)}({left})";
        }
    }
}
