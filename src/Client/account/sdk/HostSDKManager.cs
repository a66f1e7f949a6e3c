using System.Globalization;

namespace com.game.account;

/// <summary>A manager that speaks to a kit on the phone: static methods by name, and answers that come back as texts.</summary>
public abstract class HostSDKManager : SDKManager
{
    public const string SDK_JAVA_CLASS = "com.vrux.game.sdks.GameSDKManager";

    private SDK_InitCallback? _initCallback;

    public override void SDKInit(SDKInitData initData, SDK_InitCallback callback)
    {
        _initCallback = callback;
        CallSdkApi("init");
    }

    public override void AnySDKCallBack(string sResponse)
    {
        base.AnySDKCallBack(sResponse);
        if (HostAnswer.Read(sResponse) is { } answer) Take(answer);
    }

    /// <summary>An account's name without the channel before it.</summary>
    public static string MergeArray(string[] arrays) => string.Join('_', arrays[1..]);

    /// <summary>Calls a method of the kit's main class.</summary>
    protected virtual void CallSdkApi(string apiName, params object[] args) => CallHost(SDK_JAVA_CLASS, apiName, args);

    protected static void CallHost(string className, string apiName, params object[] args)
    {
        Log.Info("call api:" + apiName);
        Host.Call(className, apiName, args);
    }

    private protected virtual void Take(HostAnswer answer)
    {
        if (answer.Kind != HostAnswer.TAG_INIT) return;
        if (SDKType is "000064" or "009999" && int.TryParse(answer.Matter, out var result)) initResult = result;
        Log.Info("initOk");
        _initCallback?.Invoke();
    }

    private protected void TakePayment(string matter)
    {
        if (Json.TryParse(matter) is { IsObject: true } result) payCallback?.Invoke(result);
        else Log.Warning("sdk payback error: the answer is no object");
    }

    /// <summary>An order as the kits want it. Extras that are not set are left out.</summary>
    private protected static Json Order(SDKPayData pay, bool withAll)
    {
        var order = new Json { ["orderId"] = pay.orderId, ["serverId"] = pay.serverId, ["serverName"] = pay.serverName, ["roleId"] = pay.roleId };
        if (withAll) order["roleLevel"] = pay.roleLevel;
        order["roleName"] = pay.roleName;
        order["amount"] = pay.amount.ToString(CultureInfo.InvariantCulture);
        order["productNum"] = pay.productNum;
        order["productName"] = pay.productName;
        order["zoneId"] = pay.zoneId;
        order["goodsCode"] = pay.productId;
        order["channel"] = pay.channel;
        if (pay.extInfo != null) order["extInfo"] = pay.extInfo;
        if (pay.extInfo2 != null) order["extInfo2"] = pay.extInfo2;
        if (withAll && pay.extInfo3 != null) order["extInfo3"] = pay.extInfo3;
        return order;
    }
}
