namespace com.game.module.Guild;

/// <summary>A page of the management panel that asks for the other guilds. It shows nothing of the answer.</summary>
[InTemplate(GuildManageView.Template, "manage/zplb")]
public sealed partial class OtherGuildView : BaseView<OtherGuildView>
{
    [Child("btn_return")] private Button btnClose;

    protected override void AskServer() => GuildMode.Instance.GetOtherGuildInfo(1, false);

    protected override void Init() => btnClose.onClick = _ => CloseView();
}
