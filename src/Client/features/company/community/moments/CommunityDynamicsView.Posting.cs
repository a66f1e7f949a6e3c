using System.Collections;

namespace com.game.module.Community;

// Writing a moment. Its pictures go to the store one by one; only then is it posted, with their names.
public sealed partial class CommunityDynamicsView
{
    private const float PictureSeconds = 60;

    [Child("send")] private SceneObject objSend;
    [Child("send/desc")] private TextInput inputSendDesc;
    [Child("send/items")] private SceneObject pictureSlots;

    private SendImgItem[] sendImgItem = [];

    /// <returns>Whether it is too soon to post; then the player has been told how long to wait.</returns>
    public static bool CheckCd()
    {
        var left = Mode.cdTime - Clock.RealTime;
        if (left > 0) MessageManager.ShowError(Word("CommunityDynamicsView_600", TimeUtil.GetCountdown((int)left)));
        return left > 0;
    }

    /// <summary>A name that no other picture has.</summary>
    public static string GuidTo16String() =>
        $"{unchecked(Guid.NewGuid().ToByteArray().Aggregate(1L, static (product, part) => product * (part + 1)) - Clock.Device().Ticks):x}";

    /// <summary>The post has been accepted. Until then its pictures stay, so that it can be tried again.</summary>
    public void ClearPictures()
    {
        foreach (var slot in sendImgItem) slot.OnClose();
    }

    protected override void HandleBeforeCloseView() => ClearPictures();

    private void InitPosting()
    {
        sendImgItem = [.. pictureSlots.Children.Select(slot => new SendImgItem(slot, WhileOpen))];
        OnClick("top_send/btn_back", CloseSend);
        OnClick("top_send/btn_send", OnSendDynamics);
        OnClick("top_send/btn_biaoqing", () => CommunityView.Instance.OpenEmotions(inputSendDesc, null));
        OnClick("top_def/btn_dongtai", () =>
        {
            ShowBar(top_send);
            inputSendDesc.Select();
        });
    }

    private void OnSendDynamics()
    {
        if (inputSendDesc.Text == "") MessageManager.Show(Word("CommunityDynamicsView_500"));
        else if (!CheckCd())
        {
            WaitingView.Instance.Hold(this, patience: PictureSeconds);
            WhileOpen.Run(Post(inputSendDesc.Text));
        }
    }

    private IEnumerator Post(string text)
    {
        var chosen = Array.FindAll(sendImgItem, static slot => slot.textureUrl != null);
        foreach (var slot in chosen)
        {
            bool? isStored = null;
            AliyunHelper.Instance.AsyncPutObject(slot.textureUrl!, tag => isStored = !string.IsNullOrEmpty(tag));
            while (isStored == null) yield return null;
            if (isStored.Value) continue;
            WaitingView.Instance.Release(this);
            MessageManager.ShowError(Word("CommunityDynamicsView_700"));
            yield break;
        }
        WaitingView.Instance.Release(this);
        Control.AddZoneComment(text, [.. chosen.Select(static slot => slot.fileName)]);
    }
}
