namespace com.game.module.Spellbook;

internal sealed class SpellbookOfferButton() : FeatureButton(BarButton.btn_SpellbookActive)
{
    /// <summary>While the book is being announced, its picture is still on the way to this place.</summary>
    protected override bool IsWanted => SpellbookMode.Instance.ActiveShenBing && SkillOpenView.Existing?.Shows(SkillOpenView.Skill.Book) != true;

    protected internal override void Tick()
    {
        if (IsShown) Write("ok", Word("ShenBingView_1900"));
    }

    protected override void Open() => MainActiveThingView.Instance.OpenView(MainActiveThingView.Type.Spellbook, false);
}

internal sealed class SpellbookNotice() : NoticeButton(Notice.SpellBookTips)
{
    protected override bool IsWanted => SpellbookMode.Instance.ShowQiPao;

    protected override void Open() => SpellbookMode.Instance.OpenPanel();
}
