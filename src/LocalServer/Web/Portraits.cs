/*
 * Serves four numbered pictures from the assets folder, read anew for each request, and gives each
 * user id the address of one. Nothing is stored, as the number follows from the id alone.
 */
using System.Net;

namespace LocalServer;

/// <summary>The pictures of the local sign-in's profiles. Each profile always has the same.</summary>
public sealed class Portraits : Service
{
    private const int Count = 4;

    private readonly string _webUrl;

    public Portraits(Server server)
    {
        _webUrl = server.options.webUrl;
        for (var number = 1; number <= Count; number++)
        {
            var file = Path.Combine(AppContext.BaseDirectory, "assets", "Server", "Portraits", $"{number}.png");
            server.web.Map("GET", GetPath(number), _ => new WebResponse(HttpStatusCode.OK, File.ReadAllBytes(file), "image/png"));
        }
    }

    /// <summary>
    /// For "ab" the letters give 97 + 98 = 195, and 195 % 4 + 1 is picture 4.
    /// </summary>
    public string GetUrl(string userId) => _webUrl + GetPath(userId.Sum(letter => letter) % Count + 1);

    private static string GetPath(int number) => $"/portraits/{number}.png";
}
