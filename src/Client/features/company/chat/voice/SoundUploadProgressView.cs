using System.Collections;

namespace com.game.module.Chat;

/// <summary>Shows how far a clip has got on its way to the store. The clip goes on if the panel is closed.</summary>
public sealed partial class SoundUploadProgressView : BaseView<SoundUploadProgressView>
{
    private const int Attempts = 3;

    [Child] private ProgressBar slider;

    private HttpCall? request;

    public override string url => "UI/Chat/SoundUploadProgressView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool waiting => false;
    public override ViewTraits traits => ViewTraits.LeavesKeys;

    /// <param name="callBack">Is given the last attempt.</param>
    public void OpenView(string address, byte[] data, Action<HttpCall> callBack)
    {
        OpenView();
        CoroutineManager.StartCoroutine(Upload(address, data, callBack));
    }

    public override void Update() => slider?.Value = request?.UploadProgress ?? 0;

    private IEnumerator Upload(string address, byte[] data, Action<HttpCall> callBack)
    {
        HttpCall call;
        var sendCount = 0;
        do yield return call = request = HttpCall.Post(address, data, seconds: ChatMode.StoreSeconds);
        while (call.Error != null && ++sendCount < Attempts);
        if (request == call) CloseView();
        callBack(call);
    }
}
