using System.Net;
using System.Net.Sockets;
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

    [Fact]
    public async Task No_page_in_a_browser_may_ask_for_anything()
    {
        using var server = new WebServer();
        using var web = new HttpClient { Timeout = TimeSpan.FromSeconds(20), DefaultRequestHeaders = { { "Origin", "https://page.example" } } };
        using var form = new StringContent("serverId=1&roleId=10001&amount=648&orderId=x");

        using var reply = await web.PostAsync(server.Address + "/pay", form, TestContext.Current.CancellationToken);

        Assert.Equal(HttpStatusCode.Forbidden, reply.StatusCode);
    }

    [Fact]
    public async Task Requests_that_never_end_keep_nobody_waiting()
    {
        using var server = new WebServer();
        using var web = new HttpClient { Timeout = TimeSpan.FromSeconds(3) };
        List<TcpClient> idlers = [];
        for (var i = 0; i < 60; i++)
        {
            idlers.Add(new("127.0.0.1", new Uri(server.Address).Port));
            idlers[i].GetStream().Write("POST /api.php HTTP/1.1\r\nHost: 127.0.0.1\r\nContent-Length: 100\r\n\r\nab"u8);
        }

        Assert.Equal("ok", await web.GetStringAsync(server.Address + "/test_mode", TestContext.Current.CancellationToken));
        idlers.ForEach(static idler => idler.Dispose());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task A_form_as_long_as_a_book_is_refused_unread(bool isOfUnknownLength)
    {
        using var server = new WebServer();
        using var web = new HttpClient { Timeout = TimeSpan.FromSeconds(20) };
        using var request = new HttpRequestMessage(HttpMethod.Post, server.Address + "/api/set_push_setting.php") { Content = new ByteArrayContent(new byte[1 << 20]) };
        request.Headers.TransferEncodingChunked = isOfUnknownLength;

        using var reply = await web.SendAsync(request, TestContext.Current.CancellationToken);

        Assert.Equal(HttpStatusCode.RequestEntityTooLarge, reply.StatusCode);
    }
}
