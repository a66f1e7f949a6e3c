using System.Net;
using Lanternvale.PracticeServer.Http;

namespace Lanternvale.Tests.Practice;

public sealed class WebTests
{
    /// <summary>An error on the server's thread would end the whole process, and with it the game.</summary>
    [Theory]
    [InlineData("")]
    [InlineData("json=")]
    [InlineData("json={\"uName\":")]
    [InlineData("json={\"uName\":\"Ada\"}")]
    [InlineData("json={\"uName\":5,\"timeStamp\":1}")]
    [InlineData("json=[]")]
    public async Task A_request_that_makes_no_sense_is_refused_and_ends_nothing(string form)
    {
        using var server = new WebServer();
        using var web = new HttpClient { Timeout = TimeSpan.FromSeconds(20) };
        using var sent = new StringContent(form);

        using var reply = await web.PostAsync(server.Address + "/api.php", sent, TestContext.Current.CancellationToken);

        Assert.Equal(HttpStatusCode.BadRequest, reply.StatusCode);
        Assert.Equal("ok", await web.GetStringAsync(server.Address + "/test_mode", TestContext.Current.CancellationToken));
    }
}
